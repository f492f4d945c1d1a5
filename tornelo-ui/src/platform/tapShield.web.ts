import { rememberTap, SHIELD_TIME, shieldedArea } from '../device/lastTap';
import type * as phone from './tapShield';

const page = globalThis.document as Document | undefined;
page?.addEventListener('pointerdown', ({ clientX, clientY }) => rememberTap(clientX, clientY), { capture: true });

const shield = page?.createElement('div');
let timer: ReturnType<typeof setTimeout>;

/** An element above everything takes the taps. */
export const raiseTapShield: typeof phone.raiseTapShield = () => {
  const area = shieldedArea();
  if (!page || !shield || !area) return;
  const { x, y, reach } = area;
  const size = `${2 * reach}px`;
  const place = { left: `${x - reach}px`, top: `${y - reach}px`, width: size, height: size };
  Object.assign(shield.style, { position: 'fixed', zIndex: 99_999, ...place });
  shield.ariaHidden = 'true';
  // The focus stays where it is.
  shield.onmousedown = (event) => event.preventDefault();
  page.body.append(shield);
  clearTimeout(timer);
  timer = setTimeout(() => shield.remove(), SHIELD_TIME);
};

export const tapShield: typeof phone.tapShield = {};
