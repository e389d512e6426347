import {AccessibilityInfo, Animated} from 'react-native';

let isReduced = false;

function take(isWanted: boolean) {
  isReduced = isWanted;
}

AccessibilityInfo.isReduceMotionEnabled().then(take);
AccessibilityInfo.addEventListener('reduceMotionChanged', take);

/** Whether the person has asked the device for less motion. Nothing moves then that doesn't have to. */
export const isMotionReduced = () => isReduced;

/** Repeats the steps until the returned function is called. */
export function repeatMotion(steps: Animated.CompositeAnimation[]): () => void {
  if (isReduced) {
    return () => {};
  }
  const motion = Animated.loop(Animated.sequence(steps));
  motion.start();
  return () => motion.stop();
}
