import { storedValue } from '@tornelo/tornelo-ui';
import axios, { AxiosError, type AxiosResponseTransformer } from 'axios';
import { settings } from '../services/settings';

export const API_VERSION = '42.0.0.0';
const TIMEOUT = 30_000;

/** A Wi-Fi portal answers everything with its own page and a 200: the marketplace was not reached. */
const parseBody: AxiosResponseTransformer = function (body, _, status = 0) {
  if (typeof body !== 'string' || this.responseType === 'text' || !body.trim()) return body;
  try {
    return JSON.parse(body);
  } catch {
    if (status >= 400) return body;
    throw new AxiosError('The answer is not JSON', AxiosError.ERR_BAD_RESPONSE, this);
  }
};

export const client = axios.create({
  baseURL: settings.API_URL,
  timeout: TIMEOUT,
  withCredentials: true,
  transformResponse: parseBody,
});

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The auth headers, read from storage for each request: the customer's, or those of staff mode. */
export const loginHeaders = async (): Promise<Record<string, string>> => {
  const token = await storedValue('token');
  const veltToken = await storedValue('veltToken');
  const veltId = await storedValue('veltId');
  if (veltToken && veltId) return { Authorization: `Token ${veltToken}`, Admin: String(veltId) };
  return token ? { Authorization: `Token ${token}` } : {};
};

// The auth headers go to the marketplace only, whatever URL a request names.
client.interceptors.request.use(async (request) => {
  if (originOf(client.getUri(request)) !== originOf(settings.API_URL)) return request;
  request.headers.set({ 'Api-version': API_VERSION, 'Api-token': settings.API_TOKEN, ...(await loginHeaders()) });
  return request;
});
