import {type Call, post, Refusal} from '../operation';

interface PlannedLoss {
  phone: string;
  /** Of the call, or as its operation has it: "loan/details/:loanUuid/v2". */
  path: string;
  /** How long the call is on its way after the connection was cut. */
  lateMs: number;
  /** With this a gateway answers in the back end's place, instead of a cut connection. */
  status?: number;
}

const planned: PlannedLoss[] = [];

/** Takes the loss that was asked for this call, if there is one. */
export function takePlannedLoss(phone: string | undefined, ...paths: string[]) {
  const index = planned.findIndex(loss => loss.phone === phone && paths.includes(loss.path));
  return index < 0 ? undefined : planned.splice(index, 1)[0];
}

function planLoss({body}: Call) {
  const {phone, path, lateMs = 0, status} = body as unknown as PlannedLoss;
  if (!phone || !path || !(lateMs >= 0)) {
    throw new Refusal(400, {
      message: 'It takes a phone and a path, and may take lateMs and a status.',
    });
  }
  planned.push({phone, path, lateMs, status});
}

export const operations = [
  /** Has the answer to one later call of a person lost, which is carried out all the same. */
  post('sandbox/losses', planLoss, 'NONE'),
];
