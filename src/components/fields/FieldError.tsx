import {useId} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {customColors, spacing} from '#/theme/theme';

type FieldErrorProps = {id?: string; text?: string | null; style?: StyleProp<TextStyle>};

/** The error message below a field. */
export function FieldError({id, text, style}: FieldErrorProps) {
  const announcement = useAnnouncement(text);
  return text ? (
    <Text {...announcement} id={id} style={[textStyles.body, styles.text, style]}>
      {text}
    </Text>
  ) : null;
}

/** Links a field to its `FieldError`, so that screen readers read the error with the field. */
export function useFieldError(error?: string | null) {
  const errorId = useId();
  const errorProps = error
    ? {'aria-invalid': true, 'aria-describedby': errorId, accessibilityHint: error}
    : {};
  return {errorId, errorProps};
}

const styles = StyleSheet.create({
  text: {marginTop: spacing.spacingHalfx, color: readableColor(customColors.alert)},
});
