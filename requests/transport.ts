/** A request as it leaves the app. */
export interface Outgoing {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** In milliseconds; 0 is none. */
  timeout: number;
  signal?: AbortSignal;
  /** Neither sends cookies nor keeps any. */
  noCookies?: boolean;
  /** The bytes sent so far, and of how many. */
  onUploadProgress?: (progress: { loaded: number; total: number }) => void;
}

/** Resolves with whatever the server answers; rejects when no answer comes. */
export type Transport = (request: Outgoing) => Promise<{ status: number; text: string }>;

/** Only React Native's forms have parts to look at. */
interface Form extends FormData {
  getParts?: () => { headers: Record<string, string> }[];
}

/**
 * React Native percent-encodes a file's name, and servers show it as it comes. As in browsers, only what could break the
 * header stays encoded.
 */
const withPlainNames = (form: Form) => {
  const parts = form.getParts?.();
  if (!parts) return form;
  for (const { headers } of parts) {
    const disposition = headers['content-disposition']!.replace(/%([01]|22|5C|7F)/g, '%25$1');
    headers['content-disposition'] = decodeURIComponent(disposition);
  }
  return Object.assign(new FormData(), { getParts: () => parts });
};

/** XMLHttpRequest, because `fetch` doesn't report an upload's progress. */
export const sendByXhr: Transport = ({ method, url, headers, body, timeout, signal, noCookies, onUploadProgress }) =>
  new Promise((resolve, reject) => {
    if (signal?.aborted) return reject(new Error('abort'));
    const xhr = new XMLHttpRequest();
    xhr.open(method, url);
    xhr.timeout = timeout;
    xhr.withCredentials = !noCookies;
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);

    xhr.onload = () => resolve({ status: xhr.status, text: xhr.responseText });
    for (const ending of ['error', 'timeout', 'abort']) xhr.addEventListener(ending, () => reject(new Error(ending)));
    if (onUploadProgress) xhr.upload.addEventListener('progress', onUploadProgress);
    signal?.addEventListener('abort', () => xhr.abort());
    xhr.send(body instanceof FormData ? withPlainNames(body) : (body ?? null));
  });
