import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { LiveAreaContext } from './LiveText';

/** iOS has no live regions: each text in it speaks for itself. */
export const LiveArea = (props: ViewProps) => {
  const isThere = useRef(props.role === 'alert');
  useEffect(() => {
    isThere.current = true;
  }, []);
  return (
    <LiveAreaContext value={isThere}>
      <View {...props} />
    </LiveAreaContext>
  );
};
