import {useEffect, useEffectEvent, useRef} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import type {ToastMessage} from './toastMessage';

const HIDDEN = 8 * spacing.spacing7x;
const SHOWN = -1.1 * spacing.spacing2x;

type Look = {border: string; background: string; iconColor: string; icon: IconName};

const informationLook: Look = {
  border: customColors.tavuBlue,
  background: customColors.tavuBackgroundBlue,
  iconColor: customColors.tavuBlue,
  icon: 'check-circle',
};
const looks: Record<string, Look> = {
  error: {
    border: customColors.alert,
    background: customColors.alertBackgroundRed,
    iconColor: customColors.alert,
    icon: 'alert-circle',
  },
  warning: {
    border: '#FFA800',
    background: '#FBE3B5',
    iconColor: '#F4B966',
    icon: 'alert-circle',
  },
};

type TavuToastMessageProps = {
  /** Every new record with a message is shown. */
  toastMessage?: ToastMessage;
  type?: string;
  /** How long it stays, in milliseconds. */
  customDelay?: number;
};

export function TavuToastMessage({
  toastMessage,
  type = 'info',
  customDelay = 2000,
}: TavuToastMessageProps) {
  const offset = useRef(new Animated.Value(HIDDEN)).current;
  const showing = useRef<Animated.CompositeAnimation>(null);
  const show = useEffectEvent(() => {
    const moveTo = (toValue: number) =>
      Animated.spring(offset, {toValue, useNativeDriver: USE_NATIVE_DRIVER});
    showing.current?.stop();
    showing.current = Animated.sequence([
      moveTo(SHOWN),
      Animated.delay(customDelay),
      moveTo(HIDDEN),
    ]);
    showing.current.start();
  });
  const hide = useEffectEvent(() => {
    showing.current?.stop();
    offset.setValue(HIDDEN);
  });
  useEffect(() => {
    if (toastMessage?.message) {
      show();
    } else {
      hide();
    }
  }, [toastMessage]);
  useEffect(() => () => showing.current?.stop(), []);

  const look = looks[type] ?? informationLook;
  return (
    <Animated.View
      style={[
        styles.toast,
        {borderColor: look.border, backgroundColor: look.background},
        {transform: [{translateY: offset}]},
      ]}
    >
      <View style={styles.icon}>
        <Icon color={darkenForWhiteText(look.iconColor)} name={look.icon} size={24} />
      </View>
      <Text aria-live={type === 'error' ? 'assertive' : 'polite'} style={styles.message}>
        {toastMessage?.message}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    bottom: 0,
    left: '5%',
    width: '90%',
    zIndex: 100,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.spacing1x,
    borderWidth: 0.5,
    borderRadius: 8,
    pointerEvents: 'none',
  },
  // In a browser each part has to let presses through to the screen by itself.
  icon: {width: '10%', minWidth: 40, alignItems: 'center', pointerEvents: 'none'},
  message: {
    ...textStyles.caption,
    flex: 1,
    paddingRight: spacing.spacing1x,
    pointerEvents: 'none',
  },
});
