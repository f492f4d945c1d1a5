import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the device is set to reduce motion; unknown until it has answered. */
export const useReducedMotion = () => {
  const [reduced, setReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => setReduced(false));
  }, []);
  return reduced;
};
