import {useRef, useState} from 'react';
import {Animated, Pressable, StyleSheet, Text, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {useAnnouncement} from '#/platform/announcement';
import {DOUBLE_TAP_MS} from '#/platform/presses';
import {pressWithoutTouch} from '#/platform/pressWithoutTouch';
import {Icon} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import {useButtonAnimation} from './useButtonAnimation';
import {usePulseAnimation} from './usePulseAnimation';

/**
 * A button that the user holds for a few seconds to confirm. With a keyboard or a screen reader, they press
 * it twice instead. If the second press follows too quickly, it is ignored, because it may be an accident.
 */
export function HoldButton({onConfirm}: {onConfirm: () => void}) {
  const {scaleAnim, message, expandButton, shrinkButton} = useButtonAnimation(onConfirm);
  const pulse = usePulseAnimation();
  const [mustPressAgain, setMustPressAgain] = useState(false);
  const instructions = translate(
    mustPressAgain ? 'refinancing_press_again' : 'debt_refinancing_fingerprint_instructions',
  );
  const firstPressedAt = useRef(0);
  function press() {
    if (!mustPressAgain) {
      firstPressedAt.current = performance.now();
      setMustPressAgain(true);
    } else if (performance.now() - firstPressedAt.current >= DOUBLE_TAP_MS) {
      onConfirm();
    }
  }
  const iconOpacity = scaleAnim.interpolate({
    inputRange: [1, 1.5],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.area}>
      <Text {...useAnnouncement(instructions, 'change')} style={styles.instructions}>
        {instructions}
      </Text>
      <View style={styles.place}>
        <Animated.View style={[styles.ring, {transform: [{scale: pulse}]}]} />
        <Animated.View style={[styles.button, {transform: [{scale: scaleAnim}]}]} />
        <Animated.View style={[styles.cover, {opacity: iconOpacity}]}>
          <Icon color={colors.surface} name="fingerprint" size={56} />
        </Animated.View>
        <Text {...useAnnouncement(message, 'change')} style={[styles.cover, styles.message]}>
          {message}
        </Text>
        <Pressable
          accessibilityLabel={translate(mustPressAgain ? 'refinancing_press_again' : 'ui_confirm')}
          accessibilityRole="button"
          onLongPress={expandButton}
          onPressOut={shrinkButton}
          style={styles.touchArea}
          {...pressWithoutTouch(press)}
        />
      </View>
    </View>
  );
}

const circle = (size: number) => ({width: size, height: size, borderRadius: size / 2});

const styles = StyleSheet.create({
  area: {flexBasis: '35%', minHeight: 240, paddingTop: spacing.spacing1x},
  instructions: {...textStyles.bold, paddingHorizontal: spacing.gutter, textAlign: 'center'},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  ring: {
    ...circle(120),
    position: 'absolute',
    backgroundColor: customColors.tavuBlue,
    opacity: 0.2,
  },
  button: {...circle(100), position: 'absolute', backgroundColor: readableBlue},
  cover: {position: 'absolute'},
  message: {...textStyles.heading, color: colors.surface},
  touchArea: circle(100),
});
