import {recordPress} from './presses';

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

/** Records every press. On phones, the returned properties do that instead. */
export function watchPresses(): object {
  window.addEventListener('pointerdown', recordPress, true);
  window.addEventListener('keydown', recordPress, true);
  return {};
}
