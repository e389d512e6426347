import {readableBlue} from '#/components/text/readableColor';
import {colors} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

/** The main button on a coloured background. */
export function RoundedButton(props: FlatButtonProps) {
  return <FlatButton color={colors.surface} textColor={readableBlue} {...props} />;
}
