import {AppState, type PermissionStatus} from 'react-native';

type Ask = () => Promise<PermissionStatus>;

/** Back in the app, the answer comes at once. */
const ANSWER_MS = 1000;

const asked = new Map<string, Promise<PermissionStatus>>();
let last: Promise<unknown> = Promise.resolve();

/**
 * Android loses the answer when it builds the app's screen anew meanwhile, or when a package asks
 * for something else. Asked again, it knows what has been allowed.
 */
const askUntilAnswered = (ask: Ask) =>
  new Promise<PermissionStatus>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const returning = AppState.addEventListener('change', state => {
      clearTimeout(timer);
      if (state === 'active') {
        timer = setTimeout(request, ANSWER_MS);
      }
    });
    function request() {
      ask()
        .then(resolve, reject)
        .finally(() => {
          clearTimeout(timer);
          returning.remove();
        });
    }
    request();
  });

/**
 * Asks for one permission after the other, and for each once: while a question is open, Android
 * leaves another without an answer.
 */
export function promptInTurn(permission: string, ask: Ask): Promise<PermissionStatus> {
  const pending = asked.get(permission);
  if (pending) {
    return pending;
  }
  const answer = last.then(() => askUntilAnswered(ask)).finally(() => asked.delete(permission));
  asked.set(permission, answer);
  last = answer.catch(() => {});
  return answer;
}
