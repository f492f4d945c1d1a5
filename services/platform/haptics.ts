export const lightImpact = async () => {
  const { ImpactFeedbackStyle, impactAsync } = await import('expo-haptics');
  await impactAsync(ImpactFeedbackStyle.Light);
};
