/*
 * Draws a horizontal bar that is filled in proportion to `progress`, and reports the same rounded
 * percentage to screen readers.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type ProgressBarTavuProps = {
  /** The completed share, from 0 to 1. */
  progress: number;
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
  /** The accessible name, which says what the bar measures. */
  accessibilityLabel?: string;
};

export function ProgressBarTavu({
  progress,
  color = readableBlue,
  customStyle,
  accessibilityLabel = translate('ui_progress'),
}: ProgressBarTavuProps) {
  // Clamping comes before the conversion, so the fill can't leave the track: 0.456 gives 46, 1.3
  // gives 100 and -0.2 gives 0.
  const percentage = Math.round(Math.min(Math.max(progress, 0), 1) * 100);
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percentage}
      style={[styles.track, customStyle]}
    >
      <View style={[styles.fill, {width: `${percentage}%`, backgroundColor: color}]} />
    </View>
  );
}

/**
 * The track clips its content, so the fill follows the track's rounded ends even when it is only a
 * few pixels wide.
 */
const styles = StyleSheet.create({
  fill: {height: '100%', borderRadius: spacing.spacing1x},
  track: {
    width: '90%',
    height: spacing.spacing1x,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: spacing.spacingHalfx,
    backgroundColor: customColors.notificationBackground,
  },
});
