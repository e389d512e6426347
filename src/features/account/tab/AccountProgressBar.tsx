import {StyleSheet, View} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {customColors} from '#/theme/theme';

type AccountProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  color?: string;
  /** The colour of the part that is still to come. */
  tint?: string;
};

/** It lies in a button that tells its figures, so a screen reader passes over it. */
export function AccountProgressBar({
  tint = customColors.tavuLightGray,
  ...others
}: AccountProgressBarProps) {
  return (
    <View aria-hidden style={styles.place}>
      <ProgressBarTavu {...others} customStyle={[styles.bar, {backgroundColor: tint}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {width: '100%'},
  bar: {width: '100%', height: 16, borderRadius: 13},
});
