/** The HTTP client's answer; the server's payload stands at `data.data`. */
export interface Response<Answer> {
  status: number;
  data: { data: Answer };
}

/** A request that a screen can make: its own fields, the server's payload, and the fields that its result repeats. */
export interface Request<Fields = object, Answer = unknown, Echo = object> {
  fields: Fields;
  answer: Answer;
  echo: Echo;
}

/** The callbacks that a request may take; each request lists its own among its fields. */
export interface Callbacks<Answer> {
  callback?: (answer: Answer) => unknown;
  successCallback?: () => unknown;
  requestCallback?: (response: Response<Answer>) => unknown;
  onSuccess?: (answer: Answer) => unknown;
  /** Before the error reaches the store; `onError` comes after it. */
  errorCallback?: (error: unknown) => unknown;
  onError?: () => unknown;
}

/** Accepted by every request. A request that a newer one replaced is told the newer one's outcome. */
export interface Ending {
  /**
   * The app asks by itself, because a change has made old what is stored, and doesn't tell if that fails. What the next
   * page would show is dropped; what shows already is kept until the answer.
   */
  afterChange?: 'drop' | 'keep';
  onEnd?: (succeeded: boolean) => void;
  errorCallback?: Callbacks<unknown>['errorCallback'];
}

/** A list that comes in pages, as the server counts them. */
export interface PageCount {
  page: number;
  total_pages: number;
  total_count: number;
}
