/** A request that failed. It has a `response` only if the server answered. */
export class HttpError extends Error {
  readonly response?: { status: number; data: unknown };

  constructor(message: string, response?: HttpError['response']) {
    super(message);
    this.response = response;
  }
}

/** The session in which a request was made has ended, or its customer has gone back in time: it concerns nobody any more. */
export class LateAnswer extends HttpError {
  constructor() {
    super('Request that nobody waits for');
  }
}
