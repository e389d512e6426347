import {StyleSheet} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {customColors} from '#/theme/theme';

type AccountProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  color?: string;
  /** The colour of the part that is still to come. */
  tint?: string;
  accessibilityLabel?: string;
};

export function AccountProgressBar({
  tint = customColors.tavuLightGray,
  ...others
}: AccountProgressBarProps) {
  return <ProgressBarTavu {...others} customStyle={[styles.bar, {backgroundColor: tint}]} />;
}

const styles = StyleSheet.create({bar: {width: '100%', height: 16, borderRadius: 13}});
