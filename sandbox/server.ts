import {readdirSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {promisify} from 'node:util';
import {gzip} from 'node:zlib';
import {type Answer, send} from './answer';
import {losses, refusals, takePlanned, waitForDelivery} from './areas/faultInjection';
import {addTranslations, inEnglish} from './english';
import {takeFault} from './faults';
import {findOperation} from './findOperation';
import {type Call, Document, type Operation, Refusal} from './operation';
import {type Person, perPerson, personWith} from './people';
import {readBody} from './readBody';

const API = '/api/';
const NOBODY = {} as Person;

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

/** Every file in `areas` brings its own operations, and what it says in English. */
async function loadOperations(): Promise<Operation[]> {
  const folder = join(__dirname, 'areas');
  const areas = await Promise.all(readdirSync(folder).map(file => import(join(folder, file))));
  for (const area of areas) {
    addTranslations(area.english ?? {});
  }
  return areas.flatMap(area => area.operations ?? []);
}

function loseAnswer(response: ServerResponse, status?: number) {
  if (status) {
    response.writeHead(status, {'Content-Type': 'text/html'}).end('<h1>Try again later</h1>');
    return;
  }
  // Without the beginning of an answer, a browser sends its request again by itself.
  response.writeHead(200, {'Content-Length': 2});
  response.write(' ', () => response.destroy());
}

/** Every text in a request's body, however deep it stands. */
const textsIn = (value: unknown): string[] =>
  typeof value === 'object' && value
    ? Object.values(value).flatMap(textsIn)
    : [String(value).trim()];

/** What each person has sent. It isn't translated, even if it reads like a text of ours. */
const typedBy = perPerson(() => new Set<string>());

async function run(
  match: ReturnType<typeof findOperation>,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
  translate: Call['translate'],
): Promise<Answer> {
  if (!match) {
    console.warn(`The sandbox has no operation ${request.method} ${url.pathname}`);
    throw new Refusal(404, {message: 'No encontramos lo que buscas.'});
  }
  const {operation, ids} = match;
  const body = await readBody(request);
  const person =
    operation.access === 'NONE'
      ? NOBODY
      : personWith(request.headers.authorization, [operation.access].flat());
  const phone = person.phone ?? (body.phoneNumber as {number?: string} | undefined)?.number;
  const path = url.pathname.slice(API.length);
  const refusal = takePlanned(refusals, phone, path, operation.path);
  if (refusal) {
    throw new Refusal(refusal.status, refusal.body);
  }
  const loss = takePlanned(losses, phone, path, operation.path);
  if (loss) {
    loseAnswer(response, loss.status);
    if (loss.isLate) {
      await waitForDelivery(loss.phone);
    }
  }
  const typed = typedBy(person);
  for (const text of textsIn(body)) {
    typed.add(text);
  }
  const result = await operation.answer({
    person,
    body,
    query: Object.fromEntries(url.searchParams),
    ids,
    isIPhone: /^i(Pad)?OS/i.test(String(request.headers['x-device-platform'])),
    translate,
  });
  return result instanceof Document
    ? documentAnswer(result)
    : jsonAnswer(200, result, text => (typed.has(text) ? text : translate(text)));
}

const documentAnswer = ({extension, content, headers}: Document): Answer => ({
  status: 200,
  headers: {'Content-Type': CONTENT_TYPES[extension] ?? '', ...headers},
  content,
});

function jsonAnswer(status: number, body: unknown, translate: Call['translate']): Answer {
  const content: string | undefined = JSON.stringify(body, (_, value) =>
    typeof value === 'string' ? translate(value) : value,
  );
  const isEmpty = content === undefined;
  return {
    status: isEmpty && status === 200 ? 204 : status,
    // The app reads a body only when the type is exactly this, without a character set.
    headers: {...(!isEmpty && {'Content-Type': 'application/json'}), 'Cache-Control': 'no-store'},
    content: content ?? '',
  };
}

function refusalFor(error: unknown, {method, url}: IncomingMessage): Refusal {
  if (error instanceof Refusal) {
    return error;
  }
  console.error(method, url, error);
  // Operations don't check the body: where something is missing in it, they fail with a TypeError.
  const isBodyAtFault = error instanceof TypeError && (method === 'POST' || method === 'PUT');
  return new Refusal(isBodyAtFault ? 400 : 500);
}

/** Calls that are being worked on, by whose they are and their key. */
const inFlightByKey = new Map<string, Promise<Answer>>();

/** A call that comes again with its key meanwhile gets the first one's answer. */
async function shareInFlight({headers}: IncomingMessage, answer: () => Promise<Answer>) {
  const key = headers['idempotency-key'];
  if (!key) {
    return answer();
  }
  const call = `${headers.authorization} ${key}`;
  const answered = inFlightByKey.get(call) ?? answer();
  inFlightByKey.set(call, answered);
  try {
    return await answered;
  } finally {
    inFlightByKey.delete(call);
  }
}

/** Answers a call of the back end, or lets the answer go wrong where the caller wishes that. */
async function answerCall(
  operations: Operation[],
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) {
  const {host, 'accept-language': language} = request.headers;
  const translate = (text: string) => {
    // Paths of the sandbox become full addresses.
    if (text.startsWith(API)) {
      return `http://${host}${text}`;
    }
    return language?.startsWith('en') ? inEnglish(text) : text;
  };
  const match = findOperation(operations, request.method, url.pathname.slice(API.length));

  const runToAnswer = () =>
    shareInFlight(request, async () => {
      try {
        return await run(match, request, response, url, translate);
      } catch (error) {
        const {status, body} = refusalFor(error, request);
        return jsonAnswer(status, body, translate);
      }
    });
  const fault = match && takeFault(request, match.operation);
  if (fault) {
    await fault(response, runToAnswer);
  } else {
    const answer = await runToAnswer();
    if (!response.headersSent) {
      send(response, answer);
    }
  }
}

const compress = promisify(gzip);

/** Each is compressed once, by its path: a script's name changes with its content. */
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

/** In development the app comes from the bundler's own server, at another port. */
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

/** The local back end. Also serves the app, if `appFolder` contains a build for the browser. */
export async function createSandbox(appFolder: string): Promise<Server> {
  const operations = await loadOperations();
  return createServer(async (request, response) => {
    try {
      const url = new URL(`http://localhost${request.url}`);
      allowLocalOrigins(request, response);
      if (request.method === 'OPTIONS') {
        response.writeHead(204).end();
      } else if (url.pathname.startsWith(API)) {
        await answerCall(operations, request, response, url);
      } else {
        await sendFile(request, response, appFolder, url.pathname);
      }
    } catch (error) {
      // The request itself can't be read: its address is malformed, for example.
      console.error(request.method, request.url, error);
      if (response.headersSent) {
        response.destroy();
      } else {
        response.writeHead(400).end();
      }
    }
  });
}

/** A busy machine may be silent for so long between two requests, and would lose the second. */
const KEEP_ALIVE_MS = 60_000;

/** Port 0 means any free one. Returns the sandbox's address. */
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
