/** The app's own reason not to send a request. It is read like the server's. */
export class Refusal extends Error {
  readonly error_message: string;

  constructor(reason: string) {
    super(reason);
    this.error_message = reason;
  }
}
