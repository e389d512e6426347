/*
 * Chooses between the prompt and the error, never showing both; an empty `errorMessage` counts as
 * none. Both labels get the same style, so size and margins stay equal when one replaces the
 * other.
 */
import {StyleSheet} from 'react-native';
import {fonts, spacing} from '#/theme/theme';
import {ErrorLabel} from './ErrorLabel';
import {Label} from './Label';
import type {PinEntryProps} from './pinKeys';

type PinEntryTextProps = Pick<PinEntryProps, 'description' | 'errorMessage'>;

/** What to type, or what was wrong with it. */
export function PinEntryText({description, errorMessage}: PinEntryTextProps) {
  return errorMessage ? (
    <ErrorLabel style={styles.text}>{errorMessage}</ErrorLabel>
  ) : (
    <Label style={styles.text}>{description}</Label>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.medium,
    fontSize: 16,
    marginVertical: spacing.spacing1x,
    marginHorizontal: spacing.spacing3x,
  },
});
