interface Request {
  method: string;
  path: string;
  query: string;
  body: unknown;
}

interface FakeResponse {
  status?: number;
  body?: unknown;
  /** Takes the place of the body, for one that is not JSON. */
  text?: string;
  contentType?: string;
  delayMs?: number;
}

/** Its clock stays right when a test sets that of the phone. */
let clockStart = 0;

/**
 * A fake back end for unit tests, reached through the app's own client. It answers by path, and
 * with 404 where it has no answer.
 */
export const backEnd = {
  answers: {} as Record<string, FakeResponse>,
  requests: [] as Request[],

  /** Replaces the network, with no answers yet. */
  open() {
    backEnd.answers = {};
    backEnd.requests = [];
    clockStart = Date.now() - performance.now();
    global.fetch = (async (url: string, {method, body, signal}: RequestInit & {body?: string}) => {
      const [path = '', query = ''] = url.replace(/^.*\/api\//, '').split('?');
      backEnd.requests.push({method: method ?? 'GET', path, query, body: body && JSON.parse(body)});
      const answer = backEnd.answers[path] ?? {status: 404, body: {}};
      const status = answer.status ?? 200;
      if (answer.delayMs) {
        await new Promise((resolve, reject) => {
          setTimeout(resolve, answer.delayMs);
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
              : (answer.contentType ??
                (answer.body === undefined && !answer.text ? null : 'application/json')),
        },
        text: async () =>
          answer.text ?? (answer.body === undefined ? '' : JSON.stringify(answer.body)),
      };
    }) as never;
  },

  /** Makes it later, though the phone's clock stands still. */
  advanceClock(ms: number) {
    clockStart += ms;
  },

  countOf: (path: string) => backEnd.requests.filter(request => request.path === path).length,
};
