import {AccessibilityInfo, Animated} from 'react-native';

let isReduced = false;

function setIsReduced(isEnabled: boolean) {
  isReduced = isEnabled;
}

AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);

/** Whether the user has turned on reduced motion on the device. Then only necessary things may move. */
export const isMotionReduced = () => isReduced;

/** Repeats the animations until the returned function is called. With reduced motion, nothing moves. */
export function repeatMotion(steps: Animated.CompositeAnimation[]): () => void {
  if (isReduced) {
    return () => {};
  }
  const motion = Animated.loop(Animated.sequence(steps));
  motion.start();
  return () => motion.stop();
}
