import {type Call, post, Refusal} from '../operation';

interface PlannedRefusal {
  phone: string;
  path: string;
  status: number;
  body?: Record<string, unknown>;
}

const planned: PlannedRefusal[] = [];

/** Returns and removes the refusal that was planned for this call, if any. */
export function takePlannedRefusal(phone: string | undefined, path: string) {
  const index = planned.findIndex(refusal => refusal.phone === phone && refusal.path === path);
  return index < 0 ? undefined : planned.splice(index, 1)[0];
}

function planRefusal({body}: Call) {
  const {phone, path, status, body: content} = body as unknown as PlannedRefusal;
  if (!phone || !path || !(status >= 400 && status < 600)) {
    throw new Refusal(400, {message: 'It takes a phone, a path and a status from 400 to 599.'});
  }
  planned.push({phone, path, status, body: content});
}

export const operations = [
  /** Plans a refusal for a later call, to test how a gate appears in the middle of something. */
  post('sandbox/refusals', planRefusal, 'NONE'),
];
