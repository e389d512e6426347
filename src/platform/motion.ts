import {AccessibilityInfo, Animated} from 'react-native';

let isReduced = false;

function setIsReduced(isEnabled: boolean) {
  isReduced = isEnabled;
}

AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);

/** Returns whether the user has turned on reduced motion on the device. If so, skip decorative animations. */
export const isMotionReduced = () => isReduced;

/**
 * Repeats the animations until the returned function is called. Does nothing if the user has turned on
 * reduced motion.
 */
export function repeatMotion(steps: Animated.CompositeAnimation[]): () => void {
  if (isReduced) {
    return () => {};
  }
  const motion = Animated.loop(Animated.sequence(steps));
  motion.start();
  return () => motion.stop();
}
