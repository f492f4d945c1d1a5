import type { ViewProps } from 'react-native';
import { rememberTap, SHIELD_TIME, shieldedArea } from '../device/lastTap';

let shield: ReturnType<typeof shieldedArea>;
let raisedAt = 0;

/** For a moment, a tap where the last one was does nothing. */
export const raiseTapShield = () => {
  shield = shieldedArea();
  raisedAt = performance.now();
};

/** For the view around the whole app: it is asked first about every touch, also in sheets and dialogs. */
export const tapShield: ViewProps = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }) => {
    rememberTap(pageX, pageY);
    if (!shield || performance.now() - raisedAt > SHIELD_TIME) return false;
    return Math.max(Math.abs(pageX - shield.x), Math.abs(pageY - shield.y)) < shield.reach;
  },
};
