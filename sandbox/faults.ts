import {createHash} from 'node:crypto';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {setTimeout} from 'node:timers/promises';
import {type HttpResponse, send} from './httpResponse';
import type {Operation} from './operation';

/** Requests with this header fail at random: about a tenth of them with the value "seed=7&share=0.1". */
const FAULTS_HEADER = 'x-sandbox-faults';
const DEFAULT_SHARE = '0.1';

/** Processes the request and returns its response. */
type Run = () => Promise<HttpResponse>;

/** Sends a faulty response. `random`, from 0 to 1, determines details such as the status. */
type Fault = (response: ServerResponse, run: Run, random: number) => Promise<void>;

const halfOf = (content: string | Uint8Array) => content.slice(0, Math.floor(content.length / 2));

const refuse: Fault = async (response, _run, random) =>
  send(response, {
    status: random < 0.5 ? 500 : 503,
    headers: {'Content-Type': 'text/plain'},
    content: 'Out of order',
  });

const cutOff: Fault = async (response, run) => {
  const {status, headers, content} = await run();
  // Announce a longer body than the one sent, so that the client sees a broken connection.
  response.writeHead(status === 204 ? 200 : status, {
    ...headers,
    'Content-Length': Buffer.byteLength(content) + 2,
  });
  response.write(halfOf(content) || ' ', () => response.destroy());
};

const sendLate: Fault = async (response, run, random) => {
  const processed = await run();
  await setTimeout(2000 + 4000 * random);
  send(response, processed);
};

const sendNothing: Fault = async (response, run) => send(response, {...(await run()), content: ''});

const garble: Fault = async (response, run) => {
  const processed = await run();
  send(response, {
    status: processed.status === 204 ? 200 : processed.status,
    headers: {'Content-Type': 'application/json', ...processed.headers},
    content: `{${halfOf(processed.content)}`,
  });
};

const faults = [refuse, cutOff, sendLate, sendNothing, garble];

/** The number of requests by device, seed and operation. */
const calls = new Map<string, number>();

function countCall(caller: string): number {
  const count = (calls.get(caller) ?? 0) + 1;
  calls.set(caller, count);
  return count;
}

function parseHeader(header: string) {
  const values = new URLSearchParams(header);
  const seed = values.get('seed');
  const share = Number(values.get('share') ?? DEFAULT_SHARE);
  if (!seed || !(share >= 0 && share <= 1)) {
    throw new Error(`${FAULTS_HEADER} is not of the form "seed=7&share=0.1"`);
  }
  return {seed, share};
}

/**
 * Returns the fault for this request, if there is one. The same seed always leads to the same faults: they
 * depend on how often the device has called this operation, not on other requests.
 */
export function takeFault({headers}: IncomingMessage, {method, path}: Operation) {
  const header = headers[FAULTS_HEADER];
  if (!header || path.startsWith('sandbox/')) {
    return undefined;
  }
  const {seed, share} = parseHeader(String(header));
  const call = `${seed} ${method} ${path}`;
  const count = countCall(`${headers['x-device-id']} ${call}`);
  const digest = createHash('sha256').update(`${call} ${count}`).digest();
  const getRandom = (index: number) => digest.readUInt32BE(index * 4) / 2 ** 32;
  const fault = faults[Math.floor(getRandom(0) * faults.length)] as Fault;
  return getRandom(1) < share
    ? (response: ServerResponse, run: Run) => fault(response, run, getRandom(2))
    : undefined;
}
