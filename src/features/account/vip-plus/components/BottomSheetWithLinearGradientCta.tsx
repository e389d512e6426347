import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {colors, shadows, spacing} from '#/theme/theme';
import {LinearGradientButton} from './LinearGradientButton';

type BottomSheetWithLinearGradientCtaProps = {
  ctaLabel: string;
  onPress: () => void;
  isLoading: boolean;
  /** Shown below the button. */
  children?: ReactNode;
};

/** A screen's main button, always visible on a sheet below the scrolling content. */
export function BottomSheetWithLinearGradientCta({
  ctaLabel,
  onPress,
  isLoading,
  children,
}: BottomSheetWithLinearGradientCtaProps) {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.sheet}>
      <LinearGradientButton isLoading={isLoading} onPress={onPress} text={ctaLabel} />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: spacing.spacing1x,
    padding: spacing.gutter,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
