import { act, render, screen } from '@testing-library/react-native';
import { KeyboardScrollView } from '@tornelo/tornelo-ui';
import { Platform } from 'react-native';
import { EndlessPager } from './EndlessPager';

test('a page stands still while a finger turns its calendar, and scrolls again afterwards', () => {
  render(
    <KeyboardScrollView testID="page">
      <EndlessPager page={0} onTurn={() => {}}>
        {() => null}
      </EndlessPager>
    </KeyboardScrollView>,
  );
  const { onResponderGrant, onResponderRelease } = screen.root
    .findAll(({ type, props }) => typeof type === 'string' && props.onResponderGrant)
    .at(-1)!.props;
  const finger = { touchHistory: { touchBank: [], numberActiveTouches: 0 } };
  const isStill = () => screen.getByTestId('page').props.scrollEnabled === false;

  act(() => onResponderGrant(finger));
  // Android needs no help with it.
  expect(isStill()).toBe(Platform.OS === 'ios');
  act(() => onResponderRelease(finger));
  expect(isStill()).toBe(false);
});
