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

/** What a request tells its caller on the way; each is optional unless the request names it among its fields. */
export interface Callbacks<Answer> {
  callback?: (answer: Answer) => unknown;
  errorCallback?: () => unknown;
}
