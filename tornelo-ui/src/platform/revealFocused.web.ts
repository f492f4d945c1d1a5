import { spacing } from '../theme/theme';
import type * as phone from './revealFocused';

/** Scrolls to what the keyboard has reached: browsers leave a control alone of which a part can be seen. */
export const revealFocused: typeof phone.revealFocused = ({ target }) => {
  const control = target as unknown as HTMLElement;
  // A control that moves under the mouse would lose its click.
  if (!control.matches(':focus-visible')) return;
  control.style.scrollMarginInline = `${spacing.m}px`;
  control.scrollIntoView({ block: 'nearest', inline: 'nearest' });
};
