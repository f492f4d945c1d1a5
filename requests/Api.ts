import type { Response } from '../store/actions/request';
import { client, type Options, type Query } from './client';

// biome-ignore lint/suspicious/noExplicitAny: the caller names the payload's type
type Sent<Answer = any> = Promise<Response<Answer>>;

export const get = <Answer>(path: string, query?: Query | null, options?: Options): Sent<Answer> =>
  client.get(path, { ...options, params: query });

export const { post, put } = client;

export const del = <Answer>(path: string, query?: Query | null): Sent<Answer> => client.delete(path, { params: query });

/** Fails the request when its answer lacks a required field. */
export const mustHave = async <Answer>(field: string & keyof Answer, sent: Sent<Answer>) => {
  const response = await sent;
  if (!response.data?.data?.[field]) throw new Error(`The answer has no ${field}`);
  return response;
};

/** For screens that ask the server themselves. */
export const Api = { get, post, put };
