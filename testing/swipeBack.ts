import { act, screen } from '@testing-library/react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { settled } from './openScreen';

/** An iPhone's swipe from the left edge. The innermost page that can be swiped gets the finger. */
export const swipeBack = async () => {
  const page = screen.UNSAFE_getAllByType(PanGestureHandler).findLast(({ props }) => props.enabled);
  const swipe = (state: number) => ({ nativeEvent: { state, translationX: 300, velocityX: 500 } });
  for (const state of [State.ACTIVE, State.END]) act(() => page?.props.onHandlerStateChange(swipe(state)));
  await settled();
};
