import {HeaderShownContext} from '@react-navigation/elements';
import {useContext, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, StyleSheet, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {textStyles} from '#/components/text/textStyles';
import type {CountedMessage} from '#/core/countedMessage';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {getToastLook, toastBox} from './toastLook';

const HIDDEN = -5 * spacing.spacing7x;
/** A screen without the navigator's header has controls of its own at the top. */
const OWN_HEADER_HEIGHT = 44;

type TavuToastMessageProps = {
  /** Every new record with a message is shown. */
  toastMessage?: CountedMessage;
  type?: string;
  /** How long it stays, in milliseconds. */
  customDelay?: number;
};

/** Slides in from the top of the view that contains it. */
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

  const isUnderHeader = useContext(HeaderShownContext);
  const {top} = useSafeAreaInsets();
  const {color, background, icon} = getToastLook(type);
  return (
    <Animated.View
      aria-live={type === 'error' ? 'assertive' : 'polite'}
      style={[
        styles.toast,
        {top: spacing.spacing1x + (isUnderHeader ? 0 : top + OWN_HEADER_HEIGHT)},
        {borderColor: color, backgroundColor: background},
        {transform: [{translateY: offset}]},
      ]}
    >
      {isShown && (
        <>
          <Icon color={color} name={icon} size={24} />
          <Text style={styles.message}>{toastMessage?.message}</Text>
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {...toastBox, zIndex: 100, pointerEvents: 'none'},
  // In a browser each part has to let presses through itself.
  message: {...textStyles.body, flex: 1, pointerEvents: 'none'},
});
