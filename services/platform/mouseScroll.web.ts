import type * as phone from './mouseScroll';

/** Smaller mouse or wheel movements are ignored. */
const SLOP = 4;
const NOTCH = 50;
/** Wheel events this close together keep scrolling the page, even when a strip passes under the mouse. */
const PAUSE = 250;
/** Longer than a strip takes to snap into place. */
const GLIDE = 500;

export const mouseScroll: typeof phone.mouseScroll = (strip, { onNotch, onDragEnd }) => {
  const element: HTMLElement | undefined = strip.getScrollableNode();
  // Unit tests have no DOM element.
  if (!element) return () => {};
  const { style } = element;
  const end = new AbortController();
  const { signal } = end;

  let turned = 0;
  let pageScrolled = -PAUSE;
  const turn = (event: WheelEvent) => {
    const isForPage = !element.contains(event.target as Node) || event.timeStamp - pageScrolled < PAUSE;
    if (isForPage) pageScrolled = event.timeStamp;
    // A sideways wheel scrolls the strip by itself.
    if (isForPage || Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
    event.preventDefault();
    turned += event.deltaY;
    if (Math.abs(turned) < NOTCH) return;
    onNotch(turned > 0 ? 1 : -1);
    turned = 0;
  };

  let grip: { x: number; offset: number } | undefined;
  let isDragged = false;
  const grab = ({ pointerType, button, clientX }: PointerEvent) => {
    isDragged = false;
    if (pointerType === 'mouse' && button === 0) grip = { x: clientX, offset: element.scrollLeft };
  };
  const drag = ({ clientX }: PointerEvent) => {
    if (!grip || (!isDragged && Math.abs(clientX - grip.x) < SLOP)) return;
    isDragged = true;
    // Snapping is off during the drag, or the strip would jump between snap points.
    style.scrollSnapType = 'none';
    element.scrollLeft = grip.offset + grip.x - clientX;
  };
  const release = () => {
    if (!grip) return;
    grip = undefined;
    if (!isDragged) return;
    onDragEnd();
    setTimeout(() => style.removeProperty('scroll-snap-type'), GLIDE);
  };
  const swallowClick = (event: Event) => isDragged && event.stopPropagation();

  window.addEventListener('wheel', turn, { passive: false, signal });
  element.addEventListener('pointerdown', grab, { signal });
  window.addEventListener('pointermove', drag, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  element.addEventListener('click', swallowClick, { capture: true, signal });
  return () => end.abort();
};
