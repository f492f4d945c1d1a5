interface Event {
  at: number;
  happen: () => void;
}

/**
 * A customer's own time. What was planned happens when the customer next asks for something, at the moment it was
 * planned for: no timer runs, and a test or the demo history can live through days at once.
 */
export const createClock = () => {
  const planned = new Set<Event>();
  /** Milliseconds that this customer's time is ahead of everybody's. */
  let ahead = 0;
  /** Set while something happens at a moment of its own. */
  let moment: number | undefined;

  const now = () => moment ?? Date.now() + ahead;

  const during = <Result>(at: number, act: () => Result) => {
    moment = at;
    try {
      return act();
    } finally {
      moment = undefined;
    }
  };

  const catchUp = (until = now()) => {
    for (;;) {
      const [next] = [...planned].filter(({ at }) => at <= until).sort((a, b) => a.at - b.at);
      if (!next) return;
      planned.delete(next);
      during(next.at, next.happen);
    }
  };

  return {
    now,
    catchUp,
    after: (seconds: number, happen: () => void) => {
      planned.add({ at: now() + seconds * 1000, happen });
    },
    /** Goes back to a moment and acts there, after all that was planned until then. */
    at: <Result>(time: number, act: () => Result) => {
      catchUp(time);
      return during(time, act);
    },
    moveOn: (seconds: number) => {
      ahead += seconds * 1000;
    },
  };
};

export type Clock = ReturnType<typeof createClock>;
