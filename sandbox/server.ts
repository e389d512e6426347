import {readdirSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {takePlannedRefusal} from './areas/refusals';
import {inEnglish, learnEnglish} from './english';
import {type Call, type Operation, Picture, Refusal} from './operation';
import {personWith} from './people';

const API = '/api/';
const NOBODY = {} as never;

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Every file in `areas` brings its own operations, and what it says in English. */
async function loadOperations(): Promise<Operation[]> {
  const folder = join(__dirname, 'areas');
  const areas = await Promise.all(readdirSync(folder).map(file => import(join(folder, file))));
  for (const area of areas) {
    learnEnglish(area.english ?? {});
  }
  return areas.flatMap(area => area.operations ?? []);
}

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  const ids: Record<string, string> = {};
  const isMatch =
    wanted.length === given.length &&
    wanted.every((segment, index) => {
      const text = given[index] ?? '';
      if (segment.startsWith(':')) {
        ids[segment.slice(1)] = decodeURIComponent(text);
        return text !== '';
      }
      return segment === text;
    });
  return isMatch ? ids : undefined;
}

async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) {
    chunks.push(chunk);
  }
  const text = Buffer.concat(chunks).toString();
  return text ? JSON.parse(text) : {};
}

async function answer(
  operations: Operation[],
  request: IncomingMessage,
  url: URL,
  say: Call['say'],
) {
  const path = url.pathname.slice(API.length);
  // An operation with fixed words comes before one that takes any word in their place.
  const candidates = operations
    .filter(operation => operation.method === request.method)
    .map(operation => ({operation, ids: matchPath(operation.path, path)}))
    .filter(candidate => candidate.ids)
    .sort((a, b) => Object.keys(a.ids ?? {}).length - Object.keys(b.ids ?? {}).length);
  const match = candidates[0];
  if (!match?.ids) {
    console.warn(`The sandbox has no operation ${request.method} ${path}`);
    throw new Refusal(404, {message: 'No encontramos lo que buscas.'});
  }
  const {operation, ids} = match;
  const body = await readBody(request);
  const person =
    operation.access === 'NONE'
      ? undefined
      : personWith(request.headers.authorization, operation.access);
  const phone = person?.phone ?? (body.phoneNumber as {number?: string} | undefined)?.number;
  const refusal = takePlannedRefusal(phone, path);
  if (refusal) {
    throw new Refusal(refusal.status, refusal.body);
  }
  return operation.answer({
    person: person ?? NOBODY,
    body,
    query: Object.fromEntries(url.searchParams),
    ids,
    say,
  });
}

function sendPicture(response: ServerResponse, {svg}: Picture) {
  response.writeHead(200, {
    'Content-Type': CONTENT_TYPES['.svg'],
    'Cache-Control': 'max-age=86400',
  });
  response.end(svg);
}

/** Every text of the body goes through `adapt`. */
function sendJson(response: ServerResponse, status: number, body: unknown, adapt: Call['say']) {
  const isEmpty = body === undefined;
  // The app reads a body only when the type is exactly this, without a character set.
  response.writeHead(isEmpty && status === 200 ? 204 : status, {
    ...(!isEmpty && {'Content-Type': 'application/json'}),
    'Cache-Control': 'no-store',
  });
  const adaptTexts = (_key: string, value: unknown) =>
    typeof value === 'string' ? adapt(value) : value;
  response.end(isEmpty ? undefined : JSON.stringify(body, adaptTexts));
}

async function sendFile(response: ServerResponse, folder: string, path: string) {
  const wanted = join(folder, normalize(path));
  const file = extname(wanted) ? wanted : join(folder, 'index.html');
  try {
    const content = await readFile(file);
    response.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': path.startsWith('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
    });
    response.end(content);
  } catch {
    response.writeHead(404).end();
  }
}

/** The local back end, and beside it the app, when `appFolder` holds one built for the browser. */
export async function createSandbox(appFolder: string): Promise<Server> {
  const operations = await loadOperations();
  return createServer(async (request, response) => {
    const url = new URL(`http://localhost${request.url}`);
    // In development the app comes from the bundler's own server, at another port.
    const {origin} = request.headers;
    if (origin && /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) {
      response.setHeader('Access-Control-Allow-Origin', origin);
      response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
      response.setHeader(
        'Access-Control-Allow-Headers',
        request.headers['access-control-request-headers'] ?? '',
      );
    }
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
    } else if (!url.pathname.startsWith(API)) {
      await sendFile(response, appFolder, url.pathname);
    } else {
      const isEnglish = request.headers['accept-language']?.startsWith('en');
      const say = isEnglish ? inEnglish : (text: string) => text;
      // The caller finds the sandbox's own paths where it found the sandbox.
      const adapt = (text: string) =>
        text.startsWith(API) ? `http://${request.headers.host}${text}` : say(text);
      try {
        const body = await answer(operations, request, url, say);
        if (body instanceof Picture) {
          sendPicture(response, body);
        } else {
          sendJson(response, 200, body, adapt);
        }
      } catch (error) {
        if (!(error instanceof Refusal)) {
          console.error(error);
        }
        const refusal = error instanceof Refusal ? error : new Refusal(500);
        sendJson(response, refusal.status, refusal.body, adapt);
      }
    }
  });
}

/** Port 0 takes any free one. Gives the address at which the sandbox answers. */
export function listen(server: Server, port: number): Promise<string> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      const address = server.address();
      resolve(`http://localhost:${typeof address === 'object' ? address?.port : port}`);
    });
  });
}
