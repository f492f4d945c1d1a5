/** Less is the trembling of a hand on the button. */
const SLOP = 4;

/** What rests at fixed places, like a wheel, has its own way with the mouse. */
const isStrip = (element: Element) => {
  const { overflowX, scrollSnapType } = getComputedStyle(element);
  return overflowX === 'auto' && scrollSnapType === 'none' && element.scrollWidth > element.clientWidth;
};

const stripAround = (element: Element | null): Element | null =>
  !element || isStrip(element) ? element : stripAround(element.parentElement);

export const allowMouseDrag = () => {
  let grip: { strip: Element; x: number; offset: number } | undefined;
  let isDragged = false;

  window.addEventListener('pointerdown', ({ pointerType, button, clientX, target }) => {
    isDragged = false;
    const strip = pointerType === 'mouse' && button === 0 && stripAround(target as Element);
    grip = strip ? { strip, x: clientX, offset: strip.scrollLeft } : undefined;
  });
  window.addEventListener('pointermove', ({ clientX, buttons }) => {
    if (!grip || !buttons || (!isDragged && Math.abs(clientX - grip.x) < SLOP)) return;
    isDragged = true;
    grip.strip.scrollLeft = grip.offset + grip.x - clientX;
  });
  window.addEventListener('pointerup', () => {
    grip = undefined;
    // Its click comes at once, if at all: the next one may be the keyboard's.
    setTimeout(() => {
      isDragged = false;
    });
  });
  // A picture would be dragged away itself.
  window.addEventListener('dragstart', (event) => grip && event.preventDefault());
  // What was dragged is not pressed.
  window.addEventListener('click', (event) => isDragged && event.stopPropagation(), { capture: true });
};
