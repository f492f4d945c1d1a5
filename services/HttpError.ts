/** A request that failed. It has a `response` only if the server answered. */
export class HttpError extends Error {
  readonly response?: { status: number; data: unknown };

  constructor(message: string, response?: HttpError['response']) {
    super(message);
    this.response = response;
  }
}

/** The session in which a request was sent has ended: its answer concerns nobody any more. */
export class LateAnswer extends HttpError {
  constructor() {
    super('Request of an ended session');
  }
}
