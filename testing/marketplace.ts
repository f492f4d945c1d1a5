import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { createMarketplace } from '../marketplace/marketplace';
import { client } from '../requests/client';

interface Sent {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  headers: Record<string, string>;
}

/** Puts a marketplace of the test's own behind the HTTP client, without a port. */
export const connectMarketplace = () => {
  const marketplace = createMarketplace();
  const sent: Sent[] = [];
  let reachable = true;
  let underWay = 0;

  const answer = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const { pathname, searchParams } = new URL(client.getUri(config));
    const method = (config.method ?? 'get').toUpperCase();
    // A multipart body sets its own content type, with its boundary.
    if (config.data instanceof FormData) config.headers.setContentType(null);
    const headers = config.headers.toJSON() as Record<string, string>;
    const body = typeof config.data === 'string' ? JSON.parse(config.data) : config.data;
    sent.push({ method, path: pathname, query: Object.fromEntries(searchParams), body, headers });
    if (!reachable) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

    const given = await marketplace.request(`${pathname}?${searchParams}`, { method, headers, body: config.data });
    const response = {
      status: given.status,
      statusText: given.statusText,
      headers: {},
      config,
      // As a text, which the client parses itself.
      data: await given.text(),
    };
    if (config.validateStatus?.(given.status)) return response;
    throw new AxiosError(`Request failed with status code ${given.status}`, undefined, config, null, response);
  };
  const counted = <Answer>(answering: Promise<Answer>) => {
    underWay += 1;
    return answering.finally(() => {
      underWay -= 1;
    });
  };
  client.defaults.adapter = (config) => counted(answer(config));

  // The payment provider is called without the HTTP client.
  const answerElsewhere: typeof fetch = async (url, request) => {
    if (!reachable) throw new TypeError('Network request failed');
    return marketplace.request(String(url), request);
  };
  globalThis.fetch = (url, request) => counted(answerElsewhere(url, request));

  return {
    marketplace,
    /** Every request that left the HTTP client, in order. */
    sent,
    /** Until every request has been answered and the answers have had their effect. */
    settled: async () => {
      do await new Promise((resolve) => setTimeout(resolve, 20));
      while (underWay);
    },
    /** From now on nothing gets through, or everything again. */
    setReachable: (value: boolean) => {
      reachable = value;
    },
    /** What the marketplace is told to do, see marketplace/server/controls.ts. */
    control: (path: string, body: object) =>
      marketplace.request(`/stand-in/${path}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      }),
  };
};
