/*
 * Presets FlatButton's outlined mode with the regular border width, a tertiary surface fill and
 * the normal text colour, accepting the same props as OutlinedButton.
 */
import {colors, customColors, sizes} from '#/theme/theme';
import {FlatButton} from './FlatButton';
import type {OutlinedButtonProps} from './OutlinedButton';

export function OutlinedButtonPrimary(props: OutlinedButtonProps) {
  return (
    <FlatButton
      borderRadius={sizes.borderRadius}
      borderWidth={sizes.borderWidth}
      contentStyle={{backgroundColor: customColors.surfaceTertiary}}
      mode="outlined"
      textColor={colors.text}
      {...props}
    />
  );
}
