import { FINGER, IMPATIENCE, SETTLING } from '../device/doubleTap';
import type * as phone from './useTap';

const CONTROLS =
  'button, a, iframe, [role=link], [role=radio], [role=checkbox], [role=switch], [role=tab], [role=option]';
const AROUND = [-FINGER, 0, FINGER];

const controlOf = (target: EventTarget | null) => (target as Element | null)?.closest<HTMLElement>(CONTROLS) ?? null;

const controlAt = ({ clientX, clientY }: MouseEvent, x = 0, y = 0) =>
  controlOf(document.elementFromPoint(clientX + x, clientY + y));

const controlsAround = (tap: MouseEvent) => AROUND.flatMap((x) => AROUND.flatMap((y) => controlAt(tap, x, y) ?? []));

const leaveAlone = (control: HTMLElement) => {
  control.style.pointerEvents = 'none';
  setTimeout(() => control.style.removeProperty('pointer-events'), SETTLING);
};

/** The last tap, and the controls that have been under the finger or beside it since. */
let watch: { tap: MouseEvent; under: Set<HTMLElement | null>; beside: Set<HTMLElement> } | undefined;

/** Something new has come near the last tap, or what lay beside it has come under the finger. */
const hasJustCome = (control: HTMLElement) =>
  !!watch && (!watch.beside.has(control) || (!watch.under.has(control) && control === controlAt(watch.tap)));

/** After a tap, whatever comes to its place can't be tapped at first. It can be scrolled, and keys reach it. */
const watchPlace = (tap: MouseEvent) => {
  const own = { tap, under: new Set([controlAt(tap)]), beside: new Set(controlsAround(tap)) };
  watch = own;
  const end = performance.now() + IMPATIENCE;
  const look = () => {
    if (watch !== own) return;
    for (const control of controlsAround(tap).filter(hasJustCome)) {
      leaveAlone(control);
      own.under.add(control);
      own.beside.add(control);
    }
  };
  // It tells of changes before the next tap can come; only the frames tell of styled animations.
  const changes = new MutationObserver(look);
  changes.observe(document.body, { subtree: true, childList: true, attributeFilter: ['style', 'class'] });
  const lookEveryFrame = () => {
    look();
    if (watch === own && performance.now() < end) return requestAnimationFrame(lookEveryFrame);
    changes.disconnect();
    if (watch === own) endWatch();
  };
  requestAnimationFrame(lookEveryFrame);
};

const endWatch = () => {
  watch = undefined;
};

/** Where the finger went down; nothing between two taps. */
let pressed: HTMLElement | null | undefined;

const isNear = ({ clientX, clientY }: MouseEvent, tap: MouseEvent) =>
  Math.max(Math.abs(clientX - tap.clientX), Math.abs(clientY - tap.clientY)) <= FINGER;

/** A finger's click goes to what lies there when it lifts, and that may have come since the last frame. */
const isMeantForAnother = (click: MouseEvent, control: HTMLElement) =>
  (pressed !== undefined && control !== pressed) || (!!watch && isNear(click, watch.tap) && hasJustCome(control));

const page = globalThis.document as Document | undefined;
page?.addEventListener(
  'pointerdown',
  ({ target }) => {
    pressed = controlOf(target);
  },
  { capture: true },
);
page?.addEventListener(
  'click',
  (click) => {
    // A key's click has no detail.
    if (!click.detail) return;
    const control = controlOf(click.target);
    if (control && isMeantForAnother(click, control)) {
      click.stopPropagation();
      leaveAlone(control);
    }
    pressed = undefined;
    watchPlace(click);
  },
  { capture: true },
);
// The customer scrolls: what comes now was looked for.
page?.addEventListener('pointercancel', endWatch, { capture: true });
page?.addEventListener('wheel', endWatch, { capture: true, passive: true });

export const useTap: typeof phone.useTap = (act) => act && (() => act());
export const useArrival: typeof phone.useArrival = () => {};
export const noteReturnKey: typeof phone.noteReturnKey = () => {};
