import {type Call, post, Refusal} from '../operation';

/** A fault that will affect one later request of a user. */
interface PlannedFault {
  phone: string;
  /** The path of the request, or the path pattern of its operation, such as "loan/details/:loanUuid/v2". */
  path: string;
}

interface PlannedRefusal extends PlannedFault {
  status: number;
  body?: Record<string, unknown>;
}

interface PlannedLoss extends PlannedFault {
  /** If true, the connection closes at once, and `sandbox/arrivals` processes the request later. */
  isLate: boolean;
  /** The status of a gateway's error page that replaces the response. If missing, the connection breaks. */
  status?: number;
}

export const refusals: PlannedRefusal[] = [];
export const losses: PlannedLoss[] = [];

/**
 * Requests that are held back until a test calls `sandbox/arrivals`. That endpoint then calls `arrive` for
 * each of them, which lets the sandbox process the request.
 */
const lateRequests: {phone: string; arrive: () => void}[] = [];

export const waitForDelivery = (phone: string) =>
  new Promise<void>(arrive => {
    lateRequests.push({phone, arrive});
  });

function processLateRequests({body: {phone}}: Call) {
  const calls = lateRequests.filter(call => call.phone === phone);
  if (calls.length === 0) {
    throw new Refusal(404, {message: 'Nothing of theirs is on its way.'});
  }
  for (const call of calls) {
    lateRequests.splice(lateRequests.indexOf(call), 1);
    call.arrive();
  }
}

/** Removes and returns the fault that is planned for this request, if any. */
export function takePlanned<Planned extends PlannedFault>(
  planned: Planned[],
  phone: string | undefined,
  ...paths: string[]
) {
  const index = planned.findIndex(fault => fault.phone === phone && paths.includes(fault.path));
  return index < 0 ? undefined : planned.splice(index, 1)[0];
}

function planRefusal({body: fault}: Call) {
  const {phone, path, status, body} = fault as unknown as PlannedRefusal;
  if (!phone || !path || !(status >= 400 && status < 600)) {
    throw new Refusal(400, {message: 'It takes a phone, a path and a status from 400 to 599.'});
  }
  refusals.push({phone, path, status, body});
}

function planLoss({body}: Call) {
  const {phone, path, isLate = false, status} = body as unknown as PlannedLoss;
  if (!phone || !path) {
    throw new Refusal(400, {
      message: 'It takes a phone and a path, and may take isLate and a status.',
    });
  }
  losses.push({phone, path, isLate, status});
}

export const operations = [
  /** Rejects one later request of a user, for example to test a gate that appears in the middle of a flow. */
  post('sandbox/refusals', planRefusal, 'NONE'),

  /** Drops the response to one later request of a user. The request is still processed. */
  post('sandbox/losses', planLoss, 'NONE'),

  /** Processes the user's requests whose response was lost with `isLate`. */
  post('sandbox/arrivals', processLateRequests, 'NONE'),
];
