export type Haptic = 'light' | 'medium' | 'heavy' | 'success' | 'error';

/** The lengths of alternating vibrations and pauses, in milliseconds. */
const patterns: Record<Haptic, number[]> = {
  light: [20],
  medium: [40],
  heavy: [60],
  success: [40, 100, 40],
  error: [60, 100, 60, 100, 60],
};

/** Makes the device vibrate, if the browser can do that. */
export function playHaptic(haptic: Haptic) {
  navigator.vibrate?.(patterns[haptic]);
}
