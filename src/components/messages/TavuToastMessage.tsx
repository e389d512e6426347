import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Text} from 'react-native';
import type {CountedMessage} from '#/core/countedMessage';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {getToastLook, toastBox, toastText} from './toastLook';

/** How far it slides. */
const HIDDEN = spacing.spacing7x;

type TavuToastMessageProps = {
  /** Every new record with a message is shown. */
  toastMessage?: CountedMessage;
  type?: string;
  /** How long it stays, in milliseconds. */
  customDelay?: number;
};

/** Slides in below what the view shows, and takes its room there: it covers nothing. */
export function TavuToastMessage({
  toastMessage,
  type = 'info',
  customDelay = 2000,
}: TavuToastMessageProps) {
  const [isShown, setIsShown] = useState(false);
  const offset = useRef(new Animated.Value(HIDDEN)).current;
  const showing = useRef<Animated.CompositeAnimation>(null);
  const show = useEffectEvent(() => {
    const moveTo = (toValue: number) =>
      Animated.spring(offset, {toValue, useNativeDriver: USE_NATIVE_DRIVER});
    showing.current?.stop();
    showing.current = Animated.sequence([moveTo(0), Animated.delay(customDelay), moveTo(HIDDEN)]);
    setIsShown(true);
    showing.current.start(({finished}) => finished && setIsShown(false));
  });
  const hide = useEffectEvent(() => {
    showing.current?.stop();
    offset.setValue(HIDDEN);
    setIsShown(false);
  });
  useEffect(() => {
    if (toastMessage?.message) {
      show();
    } else {
      hide();
    }
  }, [toastMessage]);
  useEffect(() => () => showing.current?.stop(), []);

  const {color, background, icon} = getToastLook(type);
  return (
    <Animated.View
      aria-live={type === 'error' ? 'assertive' : 'polite'}
      style={[
        isShown && [toastBox, {borderColor: color, backgroundColor: background}],
        {transform: [{translateY: offset}]},
      ]}
    >
      {isShown && (
        <>
          <Icon color={color} name={icon} size={24} />
          <Text style={toastText}>{toastMessage?.message}</Text>
        </>
      )}
    </Animated.View>
  );
}
