import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the customer has asked the device for calm pages; nothing until the device has said so. */
export const useReducedMotion = () => {
  const [reduced, setReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => setReduced(false));
  }, []);
  return reduced;
};
