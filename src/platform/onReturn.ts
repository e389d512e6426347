import {AppState} from 'react-native';

/** Calls back whenever the person returns to the app. Returns a function that stops it. */
export function onReturn(tell: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') {
      tell();
    }
  });
  return () => subscription.remove();
}
