import {LinearGradient} from 'expo-linear-gradient';
import type {ComponentType} from 'react';
import {StyleSheet, Text} from 'react-native';
import {TouchDownPressable} from '#/components/buttons/TouchDownPressable';
import {textColorOnGold} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {EvuzEmblem} from '#/svg/marks/EvuzEmblem';
import {VipEmblem} from '#/svg/marks/VipEmblem';
import {colors} from '#/theme/theme';
import {BadgeFrame} from './BadgeFrame';

type BadgeLook = {
  gradient: readonly [string, string, ...string[]];
  textColor: string;
  Emblem: ComponentType<{size: number; color: string}>;
  name: 'vip_text_badge' | 'vip_plus_text_badge';
};

const badgeLooks = {
  vip: {
    gradient: ['#F4C970', '#E2B767'],
    textColor: textColorOnGold,
    Emblem: VipEmblem,
    name: 'vip_text_badge',
  },
  vipPlus: {
    gradient: ['#1764B7', '#06417E', '#04203E'],
    textColor: '#FFE08A',
    Emblem: EvuzEmblem,
    name: 'vip_plus_text_badge',
  },
} satisfies Record<string, BadgeLook>;

export type GradientBadgeProps = {
  /** Without a text, the badge is a circle that only contains its emblem. */
  text?: string;
  /** Shows a white text on a translucent badge, for use on coloured backgrounds. */
  isTransparent?: boolean;
  onPress?: () => void;
};

export function GradientBadge({
  look,
  text,
  isTransparent = false,
  onPress,
}: GradientBadgeProps & {look: keyof typeof badgeLooks}) {
  const {gradient, textColor, Emblem, name}: BadgeLook = badgeLooks[look];
  const color = isTransparent ? colors.surface : textColor;
  const badge = (
    <BadgeFrame
      accessibilityLabel={text ? undefined : translate(name)}
      style={!text && styles.disc}
    >
      <LinearGradient
        colors={isTransparent ? [TRANSLUCENT_WHITE, TRANSLUCENT_WHITE] : gradient}
        end={{x: 0.95, y: 0}}
        start={{x: 0.2, y: 1}}
        style={[StyleSheet.absoluteFill, styles.background]}
      />
      {!!text && <Text style={[textStyles.badge, styles.text, {color}]}>{text}</Text>}
      <Emblem color={color} size={14} />
    </BadgeFrame>
  );
  return onPress ? (
    <TouchDownPressable onPress={onPress} style={styles.target}>
      {badge}
    </TouchDownPressable>
  ) : (
    badge
  );
}

const TRANSLUCENT_WHITE = 'rgba(255, 255, 255, 0.1)';

const styles = StyleSheet.create({
  background: {zIndex: -1},
  text: {flexShrink: 1},
  disc: {width: 20, flexShrink: 0, paddingHorizontal: 0},
  target: {minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
});
