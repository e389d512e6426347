import {StyleSheet, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {colors} from '#/theme/theme';

/** Lies over a whole screen while nothing on it may be pressed. */
export const LoadingVeil = () => (
  <View style={styles.veil}>
    <Spinner color={colors.surface} size="large" />
  </View>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
});
