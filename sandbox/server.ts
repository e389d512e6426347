import {readdirSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {promisify} from 'node:util';
import {gzip} from 'node:zlib';
import {losses, refusals, takePlanned, waitForDelivery} from './areas/faultInjection';
import {addTranslations, translateToEnglish} from './english';
import {takeFault} from './faults';
import {findOperation} from './findOperation';
import {type HttpResponse, send} from './httpResponse';
import {type Call, Document, type Operation, Refusal} from './operation';
import {readBody} from './readBody';
import {perUser, type User, userWithToken} from './users';

const API_PATH = '/api/';
const NOBODY = {} as User;

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

/**
 * Loads all files in `areas`. Each exports `operations`, and can export `english`: the translations of its
 * Spanish texts.
 */
async function loadOperations(): Promise<Operation[]> {
  const folder = join(__dirname, 'areas');
  const areas = await Promise.all(readdirSync(folder).map(file => import(join(folder, file))));
  for (const area of areas) {
    addTranslations(area.english ?? {});
  }
  return areas.flatMap(area => area.operations ?? []);
}

function dropResponse(response: ServerResponse, status?: number) {
  if (status) {
    response.writeHead(status, {'Content-Type': 'text/html'}).end('<h1>Try again later</h1>');
    return;
  }
  // Send a part of the response before closing the connection. Otherwise browsers retry the request
  // themselves.
  response.writeHead(200, {'Content-Length': 2});
  response.write(' ', () => response.destroy());
}

/** All texts in a request's body, at any depth. */
const textsIn = (value: unknown): string[] =>
  typeof value === 'object' && value
    ? Object.values(value).flatMap(textsIn)
    : [String(value).trim()];

/** The texts that each user has sent. Responses contain them unchanged, even if there is a translation. */
const textsFrom = perUser(() => new Set<string>());

async function run(
  match: ReturnType<typeof findOperation>,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
  translate: Call['translate'],
): Promise<HttpResponse> {
  if (!match) {
    console.warn(`The sandbox has no operation ${request.method} ${url.pathname}`);
    throw new Refusal(404, {message: 'No encontramos lo que buscas.'});
  }
  const {operation, ids} = match;
  const body = await readBody(request);
  const user =
    operation.access === 'NONE'
      ? NOBODY
      : userWithToken(request.headers.authorization, [operation.access].flat());
  const phone = user.phone ?? (body.phoneNumber as {number?: string} | undefined)?.number;
  const path = url.pathname.slice(API_PATH.length);
  const refusal = takePlanned(refusals, phone, path, operation.path);
  if (refusal) {
    throw new Refusal(refusal.status, refusal.body);
  }
  const loss = takePlanned(losses, phone, path, operation.path);
  if (loss) {
    dropResponse(response, loss.status);
    if (loss.isLate) {
      await waitForDelivery(loss.phone);
    }
  }
  const typed = textsFrom(user);
  for (const text of textsIn(body)) {
    typed.add(text);
  }
  const result = await operation.respond({
    user,
    body,
    query: Object.fromEntries(url.searchParams),
    ids,
    isIPhone: /^i(Pad)?OS/i.test(String(request.headers['x-device-platform'])),
    translate,
  });
  return result instanceof Document
    ? documentResponse(result)
    : jsonResponse(200, result, text => (typed.has(text) ? text : translate(text)));
}

const documentResponse = ({extension, content, headers}: Document): HttpResponse => ({
  status: 200,
  headers: {'Content-Type': CONTENT_TYPES[extension] ?? '', ...headers},
  content,
});

function jsonResponse(status: number, body: unknown, translate: Call['translate']): HttpResponse {
  const content: string | undefined = JSON.stringify(body, (_, value) =>
    typeof value === 'string' ? translate(value) : value,
  );
  const isEmpty = content === undefined;
  return {
    status: isEmpty && status === 200 ? 204 : status,
    // The app only reads a body whose content type is exactly "application/json", without a charset.
    headers: {...(!isEmpty && {'Content-Type': 'application/json'}), 'Cache-Control': 'no-store'},
    content: content ?? '',
  };
}

function refusalFor(error: unknown, {method, url}: IncomingMessage): Refusal {
  if (error instanceof Refusal) {
    return error;
  }
  console.error(method, url, error);
  // A TypeError usually means that a property of the request's body is missing, because operations don't
  // check that.
  const isBodyAtFault = error instanceof TypeError && (method === 'POST' || method === 'PUT');
  return new Refusal(isBodyAtFault ? 400 : 500);
}

/** The requests in flight, by user and idempotency key. */
const inFlightByKey = new Map<string, Promise<HttpResponse>>();

/** A retry with the same idempotency key shares the response of the request in flight. */
async function shareInFlight({headers}: IncomingMessage, getResponse: () => Promise<HttpResponse>) {
  const key = headers['idempotency-key'];
  if (!key) {
    return getResponse();
  }
  const call = `${headers.authorization} ${key}`;
  const pending = inFlightByKey.get(call) ?? getResponse();
  inFlightByKey.set(call, pending);
  try {
    return await pending;
  } finally {
    inFlightByKey.delete(call);
  }
}

/** Responds to a request for the API, or simulates a fault that was planned for it. */
async function handleCall(
  operations: Operation[],
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) {
  const {host, 'accept-language': language} = request.headers;
  const translate = (text: string) => {
    // Turn paths on this server into full URLs.
    if (text.startsWith(API_PATH)) {
      return `http://${host}${text}`;
    }
    return language?.startsWith('en') ? translateToEnglish(text) : text;
  };
  const match = findOperation(operations, request.method, url.pathname.slice(API_PATH.length));

  const getResponse = () =>
    shareInFlight(request, async () => {
      try {
        return await run(match, request, response, url, translate);
      } catch (error) {
        const {status, body} = refusalFor(error, request);
        return jsonResponse(status, body, translate);
      }
    });
  const fault = match && takeFault(request, match.operation);
  if (fault) {
    await fault(response, getResponse);
  } else {
    const result = await getResponse();
    if (!response.headersSent) {
      send(response, result);
    }
  }
}

const compress = promisify(gzip);

/** Compressed scripts by path. A script never changes, because its name contains the hash of its content. */
const compressedScripts = new Map<string, Buffer>();

async function readCompressed(script: string): Promise<Buffer> {
  const content = compressedScripts.get(script) ?? (await compress(await readFile(script)));
  compressedScripts.set(script, content);
  return content;
}

async function sendFile(
  {headers}: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
) {
  const wanted = join(folder, normalize(path));
  const file = extname(wanted) ? wanted : join(folder, 'index.html');
  const isScript = path.startsWith('/_expo/');
  const isCompressed = isScript && /\bgzip\b/.test(String(headers['accept-encoding']));
  try {
    const content = await (isCompressed ? readCompressed(file) : readFile(file));
    response.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': isScript ? 'max-age=31536000, immutable' : 'no-cache',
      ...(isScript && {Vary: 'Accept-Encoding'}),
      ...(isCompressed && {'Content-Encoding': 'gzip'}),
    });
    response.end(content);
  } catch {
    response.writeHead(404).end();
  }
}

/** Allows requests from other local ports, because the app has its own port during development. */
function allowLocalOrigins({headers}: IncomingMessage, response: ServerResponse) {
  const {origin} = headers;
  if (origin && /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) {
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
    response.setHeader(
      'Access-Control-Allow-Headers',
      headers['access-control-request-headers'] ?? '',
    );
  }
}

/** Creates the local back end. It also serves the app, if `appFolder` contains a build for the browser. */
export async function createSandbox(appFolder: string): Promise<Server> {
  const operations = await loadOperations();
  return createServer(async (request, response) => {
    try {
      const url = new URL(`http://localhost${request.url}`);
      allowLocalOrigins(request, response);
      if (request.method === 'OPTIONS') {
        response.writeHead(204).end();
      } else if (url.pathname.startsWith(API_PATH)) {
        await handleCall(operations, request, response, url);
      } else {
        await sendFile(request, response, appFolder, url.pathname);
      }
    } catch (error) {
      // The request can't be parsed, for example because its URL is malformed.
      console.error(request.method, request.url, error);
      if (response.headersSent) {
        response.destroy();
      } else {
        response.writeHead(400).end();
      }
    }
  });
}

/**
 * Idle connections stay open for a minute. With the default of five seconds, a request could be sent just as
 * its connection closes.
 */
const KEEP_ALIVE_MS = 60_000;

/** Starts the server and returns its URL. Port 0 means any free port. */
export function listen(server: Server, port: number): Promise<string> {
  server.keepAliveTimeout = KEEP_ALIVE_MS;
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      const address = server.address();
      resolve(`http://localhost:${typeof address === 'object' ? address?.port : port}`);
    });
  });
}
