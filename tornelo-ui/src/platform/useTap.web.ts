import { DOUBLE_TAP, FINGER, IMPATIENCE, REACTION } from '../device/doubleTap';
import type * as phone from './useTap';

const CONTROLS =
  'button, a, iframe, [role=link], [role=radio], [role=checkbox], [role=switch], [role=tab], [role=option]';
const AROUND = [-FINGER, 0, FINGER];

const controlOf = (target: EventTarget | null) => (target as Element | null)?.closest<HTMLElement>(CONTROLS) ?? null;

const controlAt = ({ clientX, clientY }: MouseEvent, x = 0, y = 0) =>
  controlOf(document.elementFromPoint(clientX + x, clientY + y));

const controlsAround = (tap: MouseEvent) =>
  new Set(AROUND.flatMap((x) => AROUND.flatMap((y) => controlAt(tap, x, y) ?? [])));

interface Watch {
  tap: MouseEvent;
  at: number;
  /** The controls that have been under the finger, and those beside it. */
  under: Set<HTMLElement | null>;
  beside: Set<HTMLElement>;
}
/** The place of the last tap. */
let watch: Watch | undefined;

/** What has come to the place of a tap can't be tapped at first. It can be scrolled, and keys reach it. */
const newcomers = new Map<HTMLElement, { tap: MouseEvent; tappedAt: number; cameAt: number }>();

const holdBack = (control: HTMLElement, { tap, at }: Watch) => {
  control.style.pointerEvents = 'none';
  newcomers.set(control, { tap, tappedAt: at, cameAt: performance.now() });
};

const releaseSettled = () => {
  const now = performance.now();
  for (const [control, { tappedAt, cameAt }] of newcomers) {
    if (now < Math.max(tappedAt + DOUBLE_TAP, cameAt + REACTION)) continue;
    control.style.removeProperty('pointer-events');
    newcomers.delete(control);
    watch?.under.add(control);
    watch?.beside.add(control);
  }
};

/** Something new has come near the last tap, or what lay beside it has come under the finger. */
const hasJustCome = (control: HTMLElement, { tap, under, beside }: Watch) =>
  !beside.has(control) || (!under.has(control) && control === controlAt(tap));

const look = () => {
  if (!watch) return;
  for (const control of controlsAround(watch.tap)) if (hasJustCome(control, watch)) holdBack(control, watch);
};

let frame = 0;
const lookEveryFrame = () => {
  if (watch && performance.now() > watch.at + IMPATIENCE) watch = undefined;
  look();
  releaseSettled();
  frame = watch || newcomers.size ? requestAnimationFrame(lookEveryFrame) : 0;
  if (!frame) changes?.disconnect();
};

const page = globalThis.document as Document | undefined;
// It tells of changes before the next tap can come; only the frames tell of styled animations.
const changes = page && new MutationObserver(look);

const isNear = (click: MouseEvent, tap: MouseEvent) =>
  Math.max(Math.abs(click.clientX - tap.clientX), Math.abs(click.clientY - tap.clientY)) <= FINGER;

/** Where the finger went down; nothing between two taps. */
let pressed: HTMLElement | null | undefined;

/** A finger's click goes to what lies there when it lifts, and that may have come since the last look. */
const isMeantForAnother = (click: MouseEvent, control: HTMLElement) =>
  (pressed !== undefined && control !== pressed) ||
  (!!watch && isNear(click, watch.tap) && hasJustCome(control, watch));

const onClick = (click: MouseEvent) => {
  // A key's click has no detail.
  if (!click.detail) return;
  const at = performance.now();
  const control = controlOf(click.target);
  const isStray = !!control && isMeantForAnother(click, control);
  pressed = undefined;
  // Whoever goes on tapping still means what was there.
  for (const newcomer of newcomers.values()) if (isNear(click, newcomer.tap)) newcomer.tappedAt = at;
  watch = { tap: click, at, under: new Set([controlAt(click)]), beside: controlsAround(click) };
  if (isStray) {
    click.stopPropagation();
    holdBack(control, watch);
  }
  changes?.observe(document.body, { subtree: true, childList: true, attributeFilter: ['style', 'class'] });
  frame ||= requestAnimationFrame(lookEveryFrame);
};

const onPointerDown = ({ target }: PointerEvent) => {
  pressed = controlOf(target);
};
/** The customer scrolls: what comes now was looked for. */
const onScroll = () => {
  watch = undefined;
};

page?.addEventListener('pointerdown', onPointerDown, { capture: true });
page?.addEventListener('click', onClick, { capture: true });
page?.addEventListener('pointercancel', onScroll, { capture: true });
page?.addEventListener('wheel', onScroll, { capture: true, passive: true });

export const useTap: typeof phone.useTap = (act) => act && (() => act());
export const useArrival: typeof phone.useArrival = () => {};
export const noteReturnKey: typeof phone.noteReturnKey = () => {};
