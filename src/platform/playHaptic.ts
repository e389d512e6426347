export type Haptic = 'light' | 'medium' | 'heavy' | 'success' | 'error';

/** Milliseconds, alternating between vibration and pause. */
const patterns: Record<Haptic, number[]> = {
  light: [20],
  medium: [40],
  heavy: [60],
  success: [40, 100, 40],
  error: [60, 100, 60, 100, 60],
};

/** Vibrates. Not every browser can. */
export function playHaptic(haptic: Haptic) {
  navigator.vibrate?.(patterns[haptic]);
}
