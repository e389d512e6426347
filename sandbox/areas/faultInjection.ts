import {type Call, post, Refusal} from '../operation';

/** What is to go wrong with one later call of a person. */
interface PlannedFault {
  phone: string;
  /** Of the call, or as its operation has it: "loan/details/:loanUuid/v2". */
  path: string;
}

interface PlannedRefusal extends PlannedFault {
  status: number;
  body?: Record<string, unknown>;
}

interface PlannedLoss extends PlannedFault {
  /** The call is on its way until it is said to arrive, though the connection was cut. */
  isLate: boolean;
  /** With this a gateway answers in the back end's place, instead of a cut connection. */
  status?: number;
}

export const refusals: PlannedRefusal[] = [];
export const losses: PlannedLoss[] = [];

/** Calls that are on their way: how each arrives. */
const late: {phone: string; arrive: () => void}[] = [];

export const waitForDelivery = (phone: string) =>
  new Promise<void>(arrive => {
    late.push({phone, arrive});
  });

function deliver({body: {phone}}: Call) {
  const calls = late.filter(call => call.phone === phone);
  if (calls.length === 0) {
    throw new Refusal(404, {message: 'Nothing of theirs is on its way.'});
  }
  for (const call of calls) {
    late.splice(late.indexOf(call), 1);
    call.arrive();
  }
}

/** Takes what was planned for this call, if anything. */
export function takePlanned<Planned extends PlannedFault>(
  planned: Planned[],
  phone: string | undefined,
  ...paths: string[]
) {
  const index = planned.findIndex(mishap => mishap.phone === phone && paths.includes(mishap.path));
  return index < 0 ? undefined : planned.splice(index, 1)[0];
}

function planRefusal({body: mishap}: Call) {
  const {phone, path, status, body} = mishap as unknown as PlannedRefusal;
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
  /** Plans a refusal for a later call, to test how a gate appears in the middle of something. */
  post('sandbox/refusals', planRefusal, 'NONE'),

  /** Has the answer to one later call of a person lost, which is carried out all the same. */
  post('sandbox/losses', planLoss, 'NONE'),

  /** Has a person's late calls arrive. */
  post('sandbox/arrivals', deliver, 'NONE'),
];
