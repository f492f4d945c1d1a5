import { Platform } from 'react-native';

/** Whether a picker wheel ticks as it turns, as the system's own do on iOS. */
export const wheelsTick = Platform.OS === 'ios';

export const lightImpact = async () => {
  const { ImpactFeedbackStyle, impactAsync } = await import('expo-haptics');
  await impactAsync(ImpactFeedbackStyle.Light);
};
