/** While a page loads, Chrome runs a timer only when no answer or picture waits; a posted task keeps its time. */
export const urgentWait = (delay: number) =>
  new Promise<void>((resolve) => {
    // Safari has no scheduler.
    if (globalThis.scheduler) void scheduler.postTask(resolve, { delay, priority: 'user-blocking' });
    else setTimeout(resolve, delay);
  });
