import {recordPress} from './presses';

// Ignores the repeated events of an Enter key that is held down. They would press the button that appears
// next.
document.addEventListener(
  'keydown',
  event => {
    if (event.repeat && event.key === 'Enter' && !(event.target as Element).matches('textarea')) {
      event.preventDefault();
    }
  },
  true,
);

let isPressing = false;
document.addEventListener('mousedown', () => (isPressing = true), true);
document.addEventListener('mouseup', () => (isPressing = false), true);

/**
 * Runs `work` after the current mouse press has ended. Pressing a button first blurs the focused field. If
 * that changed the layout at once, for example by showing an error, the click would miss the button.
 */
export function afterPress(work: () => void) {
  if (isPressing) {
    document.addEventListener('mouseup', () => setTimeout(work), {once: true});
  } else {
    work();
  }
}

/** Records every press. Returns properties for the view around the app. */
export function watchPresses(): object {
  window.addEventListener(
    'pointerdown',
    ({clientX, clientY}) => recordPress(clientX, clientY),
    true,
  );
  window.addEventListener('keydown', () => recordPress(), true);
  return {};
}
