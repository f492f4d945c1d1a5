/**
 * Runs in the page before the app does. The clocks stand inside the page: asked from outside,
 * they would count the driver's own round trips.
 */
export const installWatchers = () => {
  const nextFrame = () => new Promise(requestAnimationFrame);
  // Reading a size forces a layout.
  const laidOutAt = () => document.body.offsetHeight && performance.now();

  /** When the first frame with this text was ready. */
  const shownAt = async (text) => {
    do await nextFrame();
    while (document.getElementById('launch') || !document.body?.textContent.includes(text));
    return laidOutAt();
  };

  const loadedKilobytes = (time) =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime <= time)
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1000, 0);

  globalThis.watch = {
    text(text) {
      watch.result = shownAt(text).then((time) => ({ time, scripts: loadedKilobytes(time) }));
    },

    /** Scrolls the list around an element at a steady speed. */
    async scroll(element, { distance, pointsPerSecond }) {
      let list = element;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      await nextFrame();
      let last = performance.now();
      while (list.scrollTop < distance) {
        await nextFrame();
        const now = performance.now();
        list.scrollTop += ((now - last) * pointsPerSecond) / 1000;
        last = now;
      }
    },
  };
};
