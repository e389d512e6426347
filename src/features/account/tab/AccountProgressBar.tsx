import {StyleSheet, View} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {customColors} from '#/theme/theme';

type AccountProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  color?: string;
  /** The colour of the remaining part. */
  tint?: string;
};

/** Hidden from screen readers, because the button around it already reads the figures. */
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
