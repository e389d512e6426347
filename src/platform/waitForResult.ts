import {AppState} from 'react-native';

/**
 * Waits for the result of a prompt or page that covers the app. If Android recreates the app's activity
 * meanwhile, the result never arrives. Then this returns undefined, `delayMs` after the user's return.
 */
export async function waitForResult<Result>(
  result: Promise<Result>,
  delayMs: number,
): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopListening = () => {};
  const loss = new Promise<undefined>(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      clearTimeout(timer);
      if (state === 'active') {
        timer = setTimeout(() => resolve(undefined), delayMs);
      }
    });
    stopListening = () => subscription.remove();
  });
  try {
    return await Promise.race([result, loss]);
  } finally {
    clearTimeout(timer);
    stopListening();
  }
}
