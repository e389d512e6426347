import {StyleSheet, View} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {spacing} from '#/theme/theme';

/** Separates the blocks of a screen about payments. */
export function ScreenDivider() {
  return (
    <View style={styles.inset}>
      <TavuDivider />
    </View>
  );
}

const styles = StyleSheet.create({inset: {marginHorizontal: spacing.spacing2x}});
