import type {PermissionStatus} from 'react-native';

const asked = new Map<string, Promise<PermissionStatus>>();
let last: Promise<unknown> = Promise.resolve();

/**
 * Asks for one permission after the other, and for each once: while a question is open, Android
 * leaves another without an answer.
 */
export function askInTurn(
  permission: string,
  ask: () => Promise<PermissionStatus>,
): Promise<PermissionStatus> {
  const pending = asked.get(permission);
  if (pending) {
    return pending;
  }
  const answer = last.then(ask).finally(() => asked.delete(permission));
  asked.set(permission, answer);
  last = answer.catch(() => {});
  return answer;
}
