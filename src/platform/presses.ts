/** Presses within this time may be a double tap. The user also needs this time to read a new label. */
export const DOUBLE_TAP_MS = 700;

/** The time of the latest press. */
export let pressedAt = 0;

/** Records a press. Must be called at the start of every press, even if nothing reacts to it. */
export function recordPress() {
  pressedAt = performance.now();
}
