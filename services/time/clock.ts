let stopped: string | undefined;

/** The one clock that the app asks for the time. */
export const now = () => (stopped ? new Date(stopped) : new Date());

/** For tests: stops the clock at a moment, or lets it run again. */
export const setClock = (moment?: string) => {
  stopped = moment;
};
