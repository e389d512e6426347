import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, shadows, spacing} from '#/theme/theme';
import {LinearGradientButton} from './LinearGradientButton';

type BottomSheetWithLinearGradientCtaProps = {
  ctaLabel: string;
  onPress: () => void;
  isLoading: boolean;
  isDisabled?: boolean;
  /** Set this if a press costs money. The button then ignores the second tap of a double tap. */
  isGuarded?: boolean;
  children?: ReactNode;
};

/** The price of the subscription and the main button, fixed at the bottom of the screen. */
export function BottomSheetWithLinearGradientCta({
  ctaLabel,
  onPress,
  isLoading,
  isDisabled,
  isGuarded,
  children,
}: BottomSheetWithLinearGradientCtaProps) {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.sheet}>
      <ScreenFooter style={styles.content}>
        <Text style={styles.cost}>
          {translate('vip_plus_cost_renewed', {
            0: translate('vip_plus_cost_value'),
            1: translate('vip_plus_duration_value'),
          })}
        </Text>
        <LinearGradientButton
          isDisabled={isDisabled}
          isGuarded={isGuarded}
          isLoading={isLoading}
          onPress={onPress}
          text={ctaLabel}
        />
        {children}
      </ScreenFooter>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
  content: {paddingTop: spacing.gutter},
  cost: {...textStyles.body, textAlign: 'center'},
});
