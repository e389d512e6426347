import {AppState} from 'react-native';

/** Calls `callback` whenever the user returns to the app. Returns a function that stops this. */
export function onReturn(callback: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') {
      callback();
    }
  });
  return () => subscription.remove();
}
