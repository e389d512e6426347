import {isStrayTap, recordPress} from './presses';

// If the user holds down the Enter key, ignores all its events after the first. They would press the button
// that appears next.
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
 * Runs `work` as soon as no mouse button is pressed. Use it for changes of the layout when a field loses the
 * focus, such as showing an error. Otherwise, the button that the user is clicking could move away.
 */
export function afterPress(work: () => void) {
  if (isPressing) {
    document.addEventListener('mouseup', () => setTimeout(work), {once: true});
  } else {
    work();
  }
}

/** Stops the click of a stray tap, but not on a keypad, where the same digit may follow at once. */
function ignoreStrayTap(click: MouseEvent) {
  if (isStrayTap() && !(click.target as Element).closest('#keypad')) {
    click.preventDefault();
    click.stopPropagation();
  }
}

/** Records every press, and ignores stray taps. On phones, the returned properties do that instead. */
export function watchPresses(): object {
  window.addEventListener(
    'pointerdown',
    ({clientX, clientY, timeStamp}) => recordPress(clientX, clientY, timeStamp),
    true,
  );
  window.addEventListener('keydown', () => recordPress(), true);
  window.addEventListener('click', ignoreStrayTap, true);
  return {};
}
