import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {colors, shadows, spacing} from '#/theme/theme';
import {LinearGradientButton} from './LinearGradientButton';

type BottomSheetWithLinearGradientCtaProps = {
  ctaLabel: string;
  onPress: () => void;
  isLoading: boolean;
  /** Set this if a press costs money. The button then ignores the second tap of a double tap. */
  isGuarded?: boolean;
  children?: ReactNode;
};

/** The main button, fixed at the bottom of the screen. */
export function BottomSheetWithLinearGradientCta({
  ctaLabel,
  onPress,
  isLoading,
  isGuarded,
  children,
}: BottomSheetWithLinearGradientCtaProps) {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.sheet}>
      <ScreenFooter style={styles.content}>
        <LinearGradientButton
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
});
