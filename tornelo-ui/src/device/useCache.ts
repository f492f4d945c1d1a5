interface Guarded {
  /** Names the action. */
  key: string;
  /** Milliseconds in which the action runs once at most. */
  duration: number;
  action: () => void;
}

const lastRuns = new Map<string, number>();

/** Runs the action, unless it ran a moment ago. */
export const useCache = ({ key, duration, action }: Guarded) => {
  const age = Date.now() - (lastRuns.get(key) ?? Number.NEGATIVE_INFINITY);
  // A phone's clock may be set back.
  if (age >= 0 && age < duration) return;
  lastRuns.set(key, Date.now());
  action();
};

/** For an action that failed: the next call runs it again. */
export const forgetRun = (key: string) => void lastRuns.delete(key);

/** For a sign-out: the next customer's data loads at once. */
export const clearCache = () => lastRuns.clear();
