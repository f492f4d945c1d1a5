import type { AxiosRequestConfig } from 'axios';
import type { Response } from '../store/actions/request';
import { client } from './client';

export type Query = Record<string, string | number | boolean | null | undefined>;
type Body = object | null;
type Options = Pick<AxiosRequestConfig, 'timeout' | 'onUploadProgress' | 'signal' | 'validateStatus'>;

// biome-ignore lint/suspicious/noExplicitAny: the caller names the payload's type
type Sent<Answer = any> = Promise<Response<Answer>>;

export const get = <Answer>(path: string, query?: Query | null, options?: Options): Sent<Answer> =>
  client.get(path, { ...options, params: query ?? undefined });

export const post = <Answer>(path: string, body?: Body, options?: Options): Sent<Answer> =>
  client.post(path, body ?? undefined, options);

export const put = <Answer>(path: string, body?: Body, options?: Options): Sent<Answer> =>
  client.put(path, body ?? undefined, options);

export const del = <Answer>(path: string, query?: Query | null): Sent<Answer> =>
  client.delete(path, { params: query ?? undefined });

/** Fails the request when its answer lacks a required field. */
export const mustHave = async <Answer>(field: string & keyof Answer, sent: Sent<Answer>) => {
  const response = await sent;
  if (!response.data?.data?.[field]) throw new Error(`The answer has no ${field}`);
  return response;
};

/** For screens that ask the server themselves. */
export const Api = { get, post, put };
