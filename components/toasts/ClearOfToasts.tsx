import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';

const heights = new Map<object, number>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const notify = () => {
  for (const listener of listeners) listener();
};

/** How much of the window's bottom a toast has to leave free. */
export const useToastClearance = () => useSyncExternalStore(subscribe, () => Math.max(0, ...heights.values()));

interface ClearOfToastsProps {
  /** Height to add for what surrounds the content, such as a sheet's frame. */
  frame?: number;
  children: ReactNode;
}

/** For what stands at the window's bottom and is taller than one button: toasts show above it. */
export const ClearOfToasts = ({ frame = 0, children }: ClearOfToastsProps) => {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const key = {};
    heights.set(key, height + frame);
    notify();
    return () => {
      heights.delete(key);
      notify();
    };
  }, [height, frame]);

  return <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>;
};
