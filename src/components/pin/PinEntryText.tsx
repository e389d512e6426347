import {StyleSheet, Text, View} from 'react-native';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';
import type {PinEntryProps} from './pinKeys';

type PinEntryTextProps = Pick<PinEntryProps, 'description' | 'errorMessage' | 'isLoading'>;

/** What to type, or what was wrong with it. */
export function PinEntryText({description, errorMessage, isLoading}: PinEntryTextProps) {
  // Hidden while the next PIN is checked, so that the same error is told again.
  const shownError = isLoading ? null : errorMessage;
  // Nobody is led back to what they were asked for, either.
  const Description = isLoading ? Text : ScreenTitle;
  return (
    <View style={styles.room}>
      {shownError ? (
        <ErrorLabel style={styles.text}>{shownError}</ErrorLabel>
      ) : (
        <Description style={[textStyles.heading, styles.text]}>{description}</Description>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for two lines, so that the keypad doesn't move when the text changes.
  room: {minHeight: 60, justifyContent: 'flex-end'},
  text: {
    ...fonts.medium,
    fontSize: 16,
    textAlign: 'center',
    marginVertical: spacing.spacing1x,
    marginHorizontal: spacing.gutter,
  },
});
