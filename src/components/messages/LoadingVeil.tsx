import {StyleSheet, Text, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

/** Lies over a whole screen while nothing on it may be pressed. */
export const LoadingVeil = ({text}: {text?: string}) => (
  <View style={styles.veil}>
    <Spinner color={colors.surface} size="large" />
    {text ? (
      <Text role="status" style={styles.text}>
        {text}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    // Dark enough for white words over a white screen.
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  text: {...textStyles.heading, textAlign: 'center', color: colors.surface},
});
