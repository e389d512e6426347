import {randomUUID} from 'node:crypto';
import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {findOperation} from '../../sandbox/findOperation';
import {type Call, type Operation, Refusal} from '../../sandbox/operation';
import {
  closeAccount,
  findUser,
  issueToken,
  openAccount,
  type User,
  userWithToken,
} from '../../sandbox/users';

const areas = join(__dirname, '../../sandbox/areas');
const operations: Operation[] = readdirSync(areas).flatMap(
  file => require(join(areas, file)).operations ?? [],
);

/** The course of a request. Without `arrivesAfterMs`, the request never arrives at the back end. */
interface Fate {
  arrivesAfterMs?: number;
  /** Replaces the back end's response. */
  error?: {status: number; body?: object};
  delayMs?: number;
}

/** A gateway's error. After it, the app can't know whether the request has arrived. */
const GATEWAY_ERROR = {status: 502};

const REFUSAL = {status: 403, body: {message: 'Hoy no se puede'}};

const FATES = {
  answered: {arrivesAfterMs: 0},
  slow: {arrivesAfterMs: 0, delayMs: 20_000},
  unanswered: {arrivesAfterMs: 0, error: GATEWAY_ERROR},
  late: {arrivesAfterMs: 110_000, error: GATEWAY_ERROR},
  hanging: {arrivesAfterMs: 170_000, error: GATEWAY_ERROR, delayMs: 59_000},
  lost: {error: GATEWAY_ERROR},
  refused: {error: REFUSAL},
  /** The user has to enter a code, and can then submit the form again. */
  needsCode: {
    error: {status: 403, body: {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'}},
  },
} satisfies Record<string, Fate>;

export type FateName = keyof typeof FATES;
/** All fates. Half of the requests are answered. */
export const FATE_NAMES = Object.keys(FATES).flatMap(name => [name, 'answered']) as FateName[];

/** A request may still arrive so long after its connection was closed. */
const MAX_DELIVERY_MS = 120_000;

/** Something that the back end will do later, even if the app is closed. */
interface Event {
  at: number;
  run: () => void;
}

let events: Event[] = [];
let startTimer = setTimeout;

function schedule(event: Event) {
  startTimer(() => {
    if (events.includes(event)) {
      events = events.filter(other => other !== event);
      event.run();
    }
  }, event.at - Date.now());
}

function runLater(run: () => void, delayMs = 0) {
  const event = {at: Date.now() + delayMs, run};
  events.push(event);
  schedule(event);
  return {unref() {}};
}

interface Request {
  idempotencyKey?: string;
  method: string;
  path: string;
  query: string;
  body: Record<string, unknown>;
  authorization?: string;
}

interface CompletedRequest extends Pick<Call, 'ids' | 'body'> {
  /** The method and the path's pattern, such as "PUT direct-loan". */
  name: string;
}

/** Calls an operation. Keeps its timers apart from those of the app. */
function run(operation: Operation, call: Call) {
  globalThis.setTimeout = runLater as never;
  try {
    return operation.respond(call);
  } finally {
    globalThis.setTimeout = startTimer;
  }
}

/** Processes a request like the sandbox's server. */
async function respond({method, path, query, body, authorization}: Request) {
  try {
    const {operation, ids} = findOperation(operations, method, path) ?? {};
    if (!operation || !ids) {
      throw new Refusal(404);
    }
    const {access} = operation;
    const call = {
      user: access === 'NONE' ? ({} as User) : userWithToken(authorization, [access].flat()),
      body,
      query: Object.fromEntries(new URLSearchParams(query)),
      ids,
      isIPhone: false,
      translate: (text: string) => text,
    };
    const result = await run(operation, call);
    sandbox.completed.push({name: `${method} ${operation.path}`, ids, body});
    return {status: 200, body: result};
  } catch (error) {
    if (error instanceof Refusal) {
      return error;
    }
    throw error;
  }
}

/** The responses to requests with an idempotency key. */
const responses = new Map<string, ReturnType<typeof respond>>();

/** Processes a request, unless it is a retry of an earlier one. */
function respondOnce(request: Request) {
  const {idempotencyKey} = request;
  if (!idempotencyKey) {
    return respond(request);
  }
  const response = responses.get(idempotencyKey) ?? respond(request);
  responses.set(idempotencyKey, response);
  return response;
}

function toResponse({status, body}: {status: number; body?: unknown}) {
  const text = JSON.stringify(body) ?? '';
  return {
    status,
    ok: status < 300,
    headers: {
      get: (name: string) =>
        name === 'Date' ? new Date().toUTCString() : text && 'application/json',
    },
    text: async () => text,
    json: async () => body,
  };
}

async function fetchFromSandbox(url: string, {method = 'GET', ...options}: RequestInit = {}) {
  const [path = '', query = ''] = url.replace(/^.*?\/api\//, '').split('?');
  const headers = options.headers as Record<string, string> | undefined;
  const body = options.body ? JSON.parse(String(options.body)) : {};
  const request = {
    idempotencyKey: headers?.['Idempotency-Key'],
    method,
    path,
    query,
    body,
    authorization: headers?.Authorization,
  };
  const pattern = findOperation(operations, method, path)?.operation.path;
  const fateName = sandbox.fates[`${method} ${pattern}`] ?? 'answered';
  const fate: Fate = FATES[fateName];
  if (method !== 'GET' && pattern !== 'device/state') {
    sandbox.onChange(`${method} ${path}, ${fateName}`);
  }
  let response: {status: number; body?: unknown} | undefined = fate.error;
  if (fate.arrivesAfterMs) {
    runLater(() => respondOnce(request), fate.arrivesAfterMs);
  } else if (fate.arrivesAfterMs === 0) {
    const result = await respondOnce(request);
    response ??= result;
  }
  await new Promise((resolve, reject) => {
    setTimeout(resolve, fate.delayMs ?? 20);
    options.signal?.addEventListener('abort', reject);
  });
  return toResponse(response ?? GATEWAY_ERROR);
}

/** The sandbox as the back end of a simulation: in the same process, and by the simulation's clock. */
export const sandbox = {
  user: {} as User,
  /** Called with a description of each request that changes data. */
  onChange: (_: string) => {},
  /** The requests that the back end has carried out. */
  completed: [] as CompletedRequest[],
  /** The fates of the next requests, by operation, such as "PUT direct-loan". */
  fates: {} as Record<string, FateName>,

  /** Replaces `fetch`, and creates a new user. */
  open({onChange}: {onChange: (request: string) => void}) {
    events = [];
    startTimer = setTimeout;
    Object.assign(sandbox, {completed: [], fates: {}, onChange});
    // The sandbox keeps its data by user object, so a copy of the user has no history.
    sandbox.user = {...(findUser('+525512340002') as User)};
    openAccount(sandbox.user, {uuid: randomUUID()});
    globalThis.fetch = fetchFromSandbox as never;
  },

  /** Closes the accounts that earlier walks have opened with these phone numbers. */
  closeAccounts(phones: string[]) {
    for (const phone of phones) {
      const user = findUser(phone);
      if (user) {
        closeAccount(user);
      }
    }
  },

  issueToken: () => issueToken(sandbox.user, 'API').token,

  /** Closes the connections to the app, whose timers have ended. Requests that were sent can still arrive. */
  closeConnections() {
    for (const event of events) {
      event.at = Math.min(event.at, Date.now() + MAX_DELIVERY_MS);
      schedule(event);
    }
  },
};
