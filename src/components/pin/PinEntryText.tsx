import {StyleSheet, Text, View} from 'react-native';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';
import type {PinEntryProps} from './pinKeys';

type PinEntryTextProps = Pick<PinEntryProps, 'description' | 'errorMessage' | 'isLoading'>;

/** Says what to type, or why the last PIN was rejected. */
export function PinEntryText({description, errorMessage, isLoading}: PinEntryTextProps) {
  // The error is hidden while the next PIN is checked. If it appears again afterwards, screen readers
  // announce it again.
  const shownError = isLoading ? null : errorMessage;
  // The description isn't a heading while loading, because screen readers would focus it.
  const Description = isLoading ? Text : ScreenTitle;
  return (
    <View style={styles.texts}>
      {shownError ? (
        <ErrorLabel style={styles.text}>{shownError}</ErrorLabel>
      ) : (
        <Description style={[textStyles.heading, styles.text]}>{description}</Description>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Space for two lines, so that the keypad doesn't move when the text changes.
  texts: {minHeight: 60, justifyContent: 'flex-end'},
  text: {
    ...fonts.medium,
    fontSize: 16,
    textAlign: 'center',
    marginVertical: spacing.spacing1x,
    marginHorizontal: spacing.gutter,
  },
});
