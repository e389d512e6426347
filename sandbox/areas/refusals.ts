import {post} from '../operation';

interface PlannedRefusal {
  phone: string;
  path: string;
  status: number;
  body?: Record<string, unknown>;
}

const planned: PlannedRefusal[] = [];

/** Takes the refusal that was asked for this call, if there is one. */
export function takePlannedRefusal(phone: string | undefined, path: string) {
  const index = planned.findIndex(refusal => refusal.phone === phone && refusal.path === path);
  return index < 0 ? undefined : planned.splice(index, 1)[0];
}

export const operations = [
  /** Has one later call of a person refused, so that a gate can be seen in the middle of anything. */
  post('sandbox/refusals', ({body}) => void planned.push(body as never as PlannedRefusal), 'NONE'),
];
