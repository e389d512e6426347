import {StyleSheet, View} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {customColors} from '#/theme/theme';

type AccountProgressBarProps = {
  /** The filled part of the bar, from 0 to 1. */
  progress: number;
  color?: string;
  /** The colour of the part that isn't filled. */
  tint?: string;
};

/** A progress bar. Screen readers skip it, because the button around it contains the numbers as text. */
export function AccountProgressBar({
  tint = customColors.tavuLightGray,
  ...props
}: AccountProgressBarProps) {
  return (
    <View aria-hidden style={styles.place}>
      <ProgressBarTavu {...props} customStyle={[styles.bar, {backgroundColor: tint}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {width: '100%'},
  bar: {width: '100%', height: 16, borderRadius: 13},
});
