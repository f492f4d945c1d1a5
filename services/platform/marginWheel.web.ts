const scrolls = (element: Element) =>
  getComputedStyle(element).overflowY === 'auto' && element.scrollHeight > element.clientHeight;

const scrollerAround = (element: Element | null): Element | null =>
  !element || scrolls(element) ? element : scrollerAround(element.parentElement);

const scrollerAt = (y: number) => scrollerAround(document.elementFromPoint(window.innerWidth / 2, y));

export const allowMarginWheel = () =>
  window.addEventListener(
    'wheel',
    ({ target, clientY, deltaY, ctrlKey }) => {
      // With the control key the wheel zooms.
      if (target !== document.documentElement || ctrlKey) return;
      const scroller = scrollerAt(clientY) ?? scrollerAt(window.innerHeight / 2);
      if (!scroller) return;
      // An inverted list is drawn upside down.
      const direction = Math.sign(new DOMMatrix(getComputedStyle(scroller).transform).d);
      scroller.scrollTop += direction * deltaY;
    },
    { passive: true },
  );
