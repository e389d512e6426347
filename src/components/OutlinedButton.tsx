/*
 * Presets FlatButton's outlined mode with a thin border and the primary text colour;
 * `OutlinedButtonProps` is shared with OutlinedButtonPrimary.
 */
import {colors, sizes} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

export type OutlinedButtonProps = Pick<FlatButtonProps, 'text' | 'onPress' | 'loading' | 'style'>;

export function OutlinedButton(props: OutlinedButtonProps) {
  return (
    <FlatButton
      borderRadius={sizes.borderRadius}
      borderWidth={sizes.borderWidthThin}
      mode="outlined"
      textColor={colors.primary}
      {...props}
    />
  );
}
