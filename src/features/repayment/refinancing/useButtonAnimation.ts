import {useEffect, useRef, useState} from 'react';
import {Animated, Dimensions, Easing} from 'react-native';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {isMotionReduced} from '#/platform/motion';
import {type Haptic, playHaptic} from '#/platform/playHaptic';

interface Stage {
  haptic: Haptic;
  message: string;
  /** How large the button gets, and how. */
  growth: {toValue: number; duration: number; easing: (time: number) => number};
  /** Milliseconds until the next stage, or the end. */
  lasts: number;
}

function planStages(): Stage[] {
  const {width, height} = Dimensions.get('window');
  const diagonal = Math.hypot(width, height);
  const easing = Easing.elastic(1.5);
  // Scales a button of 100 until it covers the whole screen.
  const full = {toValue: diagonal / 50, duration: 900, easing: Easing.inOut(Easing.ease)};
  return [
    {
      haptic: 'light',
      message: translate('debt_refinancing_confirm_first'),
      growth: {toValue: diagonal / 400, duration: 400, easing},
      lasts: 1000,
    },
    {
      haptic: 'medium',
      message: translate('debt_refinancing_confirm_second'),
      growth: {toValue: (1.5 * diagonal) / 400, duration: 900, easing},
      lasts: 900,
    },
    {haptic: 'heavy', message: '', growth: full, lasts: 900},
    {haptic: 'success', message: '', growth: full, lasts: 600},
  ];
}

/** From this stage on, letting go no longer cancels. */
const COMMITTED = 3;

/** A button that grows while it is held, in stages, and does its work at the end of them. */
export function useButtonAnimation(onHeld: () => void) {
  const [stages] = useState(planStages);
  const [scaleAnim] = useState(() => new Animated.Value(1));
  const [message, setMessage] = useState('');
  const begunStages = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scaleTo = ({duration, ...growth}: Stage['growth']) =>
    Animated.timing(scaleAnim, {
      ...growth,
      duration: isMotionReduced() ? 0 : duration,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();

  function beginNextStage() {
    const stage = stages[begunStages.current];
    if (!stage) {
      onHeld();
      return;
    }
    begunStages.current++;
    playHaptic(stage.haptic);
    setMessage(stage.message);
    scaleTo(stage.growth);
    timer.current = setTimeout(beginNextStage, stage.lasts);
  }

  function expandButton() {
    if (begunStages.current === 0) {
      beginNextStage();
    }
  }

  function shrinkButton() {
    if (begunStages.current >= COMMITTED) {
      return;
    }
    playHaptic('error');
    playHaptic('light');
    clearTimeout(timer.current);
    begunStages.current = 0;
    setMessage('');
    scaleTo({toValue: 1, duration: 200, easing: Easing.inOut(Easing.quad)});
  }

  return {scaleAnim, message, expandButton, shrinkButton};
}
