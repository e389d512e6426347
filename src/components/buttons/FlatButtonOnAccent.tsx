import {colors} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

/** A further button on a coloured ground. */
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
