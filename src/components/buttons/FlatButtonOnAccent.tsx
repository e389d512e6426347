import {colors} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

/** A secondary button on a coloured background. */
export function FlatButtonOnAccent(props: FlatButtonProps) {
  return (
    <FlatButton
      borderColor={colors.surface}
      mode="outlined"
      textColor={colors.surface}
      {...props}
    />
  );
}
