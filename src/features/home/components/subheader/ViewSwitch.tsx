import {useEffect, useState} from 'react';
import {Animated, PixelRatio, StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, shadows, spacing} from '#/theme/theme';

/** The style of the switch between the online and the in-store view, or of the space reserved for it. */
export const switchTrackStyle = {
  width: 236 * PixelRatio.getFontScale(),
  // Leaves space for the icon beside the switch.
  maxWidth: '79%',
  height: 44,
  alignSelf: 'center',
  padding: 2,
  borderRadius: 22,
  backgroundColor: '#F0F0F0',
} as const;

type ViewSwitchProps = {inStore: boolean; onToggle: (inStore: boolean) => void};

/** The switch between the online and the in-store view. */
export function ViewSwitch({inStore, onToggle}: ViewSwitchProps) {
  const [width, setWidth] = useState(0);
  const hasIcons = width === 0 || width >= MIN_WIDTH_WITH_ICONS;
  const [position] = useState(() => new Animated.Value(inStore ? 1 : 0));

  useEffect(() => {
    Animated.spring(position, {
      toValue: inStore ? 1 : 0,
      bounciness: 4,
      speed: 20,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();
  }, [inStore, position]);

  return (
    <MultiplatformPressable
      accessibilityLabel={translate('homescreen_offline_toggle')}
      accessibilityRole="switch"
      activeOpacity={1}
      aria-checked={inStore}
      displayAndroidAsIOS
      onPress={() => onToggle(!inStore)}
      style={switchTrackStyle}
    >
      <View
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        style={styles.positions}
      >
        <Animated.View
          style={[
            styles.thumb,
            {transform: [{translateX: Animated.multiply(position, width / 2)}]},
          ]}
        />
        <SwitchSide
          icon={hasIcons && 'globe'}
          isActive={!inStore}
          text={translate('homescreen_online_toggle')}
        />
        <SwitchSide
          icon={hasIcons && 'store'}
          isActive={inStore}
          text={translate('homescreen_offline_toggle')}
        />
      </View>
    </MultiplatformPressable>
  );
}

/** If the switch is narrower than this, its icons are hidden, because the texts need the space. */
const MIN_WIDTH_WITH_ICONS = 188;

type SwitchSideProps = {icon: IconName | false; isActive: boolean; text: string};

function SwitchSide({icon, isActive, text}: SwitchSideProps) {
  const color = isActive ? readableBlue : customColors.secondaryText;
  return (
    <View style={styles.position}>
      {icon && <Icon color={color} name={icon} size={18} />}
      <Text maxFontSizeMultiplier={1.3} style={[textStyles.bold, styles.text, {color}]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  positions: {flex: 1, flexDirection: 'row'},
  thumb: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: '50%',
    borderRadius: 20,
    backgroundColor: colors.surface,
    boxShadow: shadows.small,
  },
  position: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacingThreeQuartersx,
  },
  text: {flexShrink: 1, textAlign: 'center'},
});
