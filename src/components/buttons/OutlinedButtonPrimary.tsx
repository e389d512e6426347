import {colors, customColors, sizes} from '#/theme/theme';
import {FlatButton} from './FlatButton';
import type {OutlinedButtonProps} from './OutlinedButton';

export function OutlinedButtonPrimary({style, ...others}: OutlinedButtonProps) {
  return (
    <FlatButton
      borderWidth={sizes.borderWidth}
      mode="outlined"
      style={[{backgroundColor: customColors.surfaceTertiary}, style]}
      textColor={colors.text}
      {...others}
    />
  );
}
