import { onKeyboard } from '@tornelo/tornelo-ui';
import { AppState } from 'react-native';
import { attempt } from '../services/attempt';
import type { Action } from '../store/actions';
import { registerIfAllowedMeanwhile } from './registerDevice';
import { handleStatuses } from './statusHandling';

type Dispatch = (action: Action) => void;

let isInstalled = false;

/** Installs the app-state, keyboard and HTTP status listeners, once: Android may start the screens a second time. */
export const init = () => (dispatch: Dispatch) => {
  if (isInstalled) return;
  isInstalled = true;
  let last = AppState.currentState;
  AppState.addEventListener('change', (state) => {
    if (last !== 'active' && state === 'active') {
      dispatch({ type: 'GET_BOTTOM_NAVIGATION_COUNTERS' });
      void attempt(() => registerIfAllowedMeanwhile(dispatch));
    }
    last = state;
  });
  handleStatuses(dispatch);
  onKeyboard(
    ({ height }) => dispatch({ type: 'KEYBOARD_VISIBLE', height }),
    () => dispatch({ type: 'KEYBOARD_HIDE' }),
  );
};
