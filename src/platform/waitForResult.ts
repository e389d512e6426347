import {AppState} from 'react-native';

/**
 * Waits for the result of a prompt or page that covers the app. Android loses the result if it recreates the
 * app's activity meanwhile. So this returns undefined if there is no result `delayMs` after the user's return
 * to the app.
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
