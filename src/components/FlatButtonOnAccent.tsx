/*
 * Presets FlatButton as a transparent button with a bold label and a 2-wide border, both in the
 * surface colour. The props type leaves out the preset ones, so spreading the caller's props last
 * does not undo them.
 */
import {colors, sizes, spacing} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

type FlatButtonOnAccentProps = Pick<
  FlatButtonProps,
  'text' | 'onPress' | 'disabled' | 'loading' | 'icon' | 'style'
>;

/** For coloured backgrounds. */
export function FlatButtonOnAccent(props: FlatButtonOnAccentProps) {
  return (
    <FlatButton
      borderColor={colors.surface}
      borderRadius={sizes.borderRadius}
      borderWidth={2}
      color="transparent"
      contentStyle={{minHeight: spacing.spacing5x}}
      fontWeight="bold"
      textColor={colors.surface}
      {...props}
    />
  );
}
