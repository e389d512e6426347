import type {PermissionStatus} from 'react-native';
import {waitForResult} from '#/platform/waitForResult';

type Request = () => Promise<PermissionStatus>;

/** How long to wait for the result of a prompt after the user has returned to the app. */
const RESULT_TIMEOUT_MS = 1000;

const pendingRequests = new Map<string, Promise<PermissionStatus>>();
let last: Promise<unknown> = Promise.resolve();

/**
 * Requests a permission until there is a result. If Android loses the result, the next request returns it.
 */
const requestUntilResult = async (request: Request): Promise<PermissionStatus> =>
  (await waitForResult(request(), RESULT_TIMEOUT_MS)) ?? requestUntilResult(request);

/**
 * Requests one permission after the other, because Android drops the result of a request that is made
 * while another prompt is open. Requests for the same permission share one prompt.
 */
export function promptInTurn(permission: string, request: Request): Promise<PermissionStatus> {
  const pending = pendingRequests.get(permission);
  if (pending) {
    return pending;
  }
  const result = last
    .then(() => requestUntilResult(request))
    .finally(() => pendingRequests.delete(permission));
  pendingRequests.set(permission, result);
  last = result.catch(() => {});
  return result;
}
