import {StyleSheet, View} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {spacing} from '#/theme/theme';

/** A `TavuDivider` with a margin at its left and right. */
export function ScreenDivider() {
  return (
    <View style={styles.inset}>
      <TavuDivider />
    </View>
  );
}

const styles = StyleSheet.create({inset: {marginHorizontal: spacing.spacing2x}});
