import {useEffect, useRef, useState} from 'react';
import {Animated, Dimensions, Easing} from 'react-native';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {isMotionReduced} from '#/platform/motion';
import {type Haptic, playHaptic} from '#/platform/playHaptic';

/** While the user holds the button, it grows in several stages. */
interface Stage {
  haptic: Haptic;
  message: string;
  /** How the button grows at the start of this stage. */
  growth: {toValue: number; duration: number; easing: (time: number) => number};
  /** The time until the next stage starts or, after the last one, until the button confirms. */
  durationMs: number;
}

function createStages(): Stage[] {
  const {width, height} = Dimensions.get('window');
  const diagonal = Math.hypot(width, height);
  const easing = Easing.elastic(1.5);
  // The animation in which the button, 100 px wide, grows until it covers the whole screen.
  const full = {toValue: diagonal / 50, duration: 900, easing: Easing.inOut(Easing.ease)};
  return [
    {
      haptic: 'light',
      message: translate('debt_refinancing_confirm_first'),
      growth: {toValue: diagonal / 400, duration: 400, easing},
      durationMs: 1000,
    },
    {
      haptic: 'medium',
      message: translate('debt_refinancing_confirm_second'),
      growth: {toValue: (1.5 * diagonal) / 400, duration: 900, easing},
      durationMs: 900,
    },
    {haptic: 'heavy', message: '', growth: full, durationMs: 900},
    {haptic: 'success', message: '', growth: full, durationMs: 600},
  ];
}

/** From this stage on, the button confirms even if the user releases it. */
const FIRST_CONFIRMING_STAGE = 3;

/** Animates a button that grows in stages while it is held. Calls `onHeld` after the last stage. */
export function useButtonAnimation(onHeld: () => void) {
  const [stages] = useState(createStages);
  const [scaleAnim] = useState(() => new Animated.Value(1));
  const [message, setMessage] = useState('');
  const startedStages = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scaleTo = ({duration, ...growth}: Stage['growth']) =>
    Animated.timing(scaleAnim, {
      ...growth,
      duration: isMotionReduced() ? 0 : duration,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();

  function startNextStage() {
    const stage = stages[startedStages.current];
    if (!stage) {
      onHeld();
      return;
    }
    startedStages.current++;
    playHaptic(stage.haptic);
    setMessage(stage.message);
    scaleTo(stage.growth);
    timer.current = setTimeout(startNextStage, stage.durationMs);
  }

  function expandButton() {
    if (startedStages.current === 0) {
      startNextStage();
    }
  }

  function shrinkButton() {
    if (startedStages.current >= FIRST_CONFIRMING_STAGE) {
      return;
    }
    playHaptic('error');
    playHaptic('light');
    clearTimeout(timer.current);
    startedStages.current = 0;
    setMessage('');
    scaleTo({toValue: 1, duration: 200, easing: Easing.inOut(Easing.quad)});
  }

  return {scaleAnim, message, expandButton, shrinkButton};
}
