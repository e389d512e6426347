import {StyleSheet, View} from 'react-native';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {Label} from '#/components/text/Label';
import {fonts, spacing} from '#/theme/theme';
import type {PinEntryProps} from './pinKeys';

type PinEntryTextProps = Pick<PinEntryProps, 'description' | 'errorMessage'>;

/** What to type, or what was wrong with it. */
export function PinEntryText({description, errorMessage}: PinEntryTextProps) {
  return (
    <View style={styles.room}>
      {errorMessage ? (
        <ErrorLabel style={styles.text}>{errorMessage}</ErrorLabel>
      ) : (
        <Label style={styles.text}>{description}</Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // For two lines, so that the keypad stays where it is when another text takes the place.
  room: {minHeight: 60, justifyContent: 'flex-end'},
  text: {
    ...fonts.medium,
    fontSize: 16,
    marginVertical: spacing.spacing1x,
    marginHorizontal: spacing.spacing3x,
  },
});
