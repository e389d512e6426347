interface Request {
  method: string;
  path: string;
  query: string;
  body: unknown;
}

interface FakeResponse {
  status?: number;
  body?: unknown;
  /** The response's text, if it isn't JSON. */
  text?: string;
  contentType?: string;
  delayMs?: number;
}

/**
 * The back end's time when `performance.now()` was 0. It doesn't change when a test changes the phone's
 * clock.
 */
let clockStart = 0;

/**
 * A fake back end for unit tests. Set the response for each path in `responses`. Requests to other paths get
 * a 404.
 */
export const backEnd = {
  responses: {} as Record<string, FakeResponse>,
  requests: [] as Request[],

  /** Replaces `fetch`, and removes the responses and requests of earlier tests. */
  open() {
    backEnd.responses = {};
    backEnd.requests = [];
    clockStart = Date.now() - performance.now();
    global.fetch = (async (url: string, {method, body, signal}: RequestInit & {body?: string}) => {
      const [path = '', query = ''] = url.replace(/^.*\/api\//, '').split('?');
      backEnd.requests.push({method: method ?? 'GET', path, query, body: body && JSON.parse(body)});
      const response = backEnd.responses[path] ?? {status: 404, body: {}};
      const status = response.status ?? 200;
      if (response.delayMs) {
        await new Promise((resolve, reject) => {
          setTimeout(resolve, response.delayMs);
          signal?.addEventListener('abort', reject);
        });
      }
      return {
        status,
        ok: status >= 200 && status < 300,
        headers: {
          get: (name: string) =>
            name === 'Date'
              ? new Date(clockStart + performance.now()).toUTCString()
              : (response.contentType ??
                (response.body === undefined && !response.text ? null : 'application/json')),
        },
        text: async () =>
          response.text ?? (response.body === undefined ? '' : JSON.stringify(response.body)),
      };
    }) as never;
  },

  countRequestsTo: (path: string) =>
    backEnd.requests.filter(request => request.path === path).length,
};
