import {colors} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

type FlatButtonSmallProps = Pick<
  FlatButtonProps,
  'text' | 'onPress' | 'disabled' | 'color' | 'style'
>;

export function FlatButtonSmall(props: FlatButtonSmallProps) {
  return (
    <FlatButton
      contentStyle={{minHeight: 44}}
      fontWeight="bold"
      textColor={colors.surface}
      textStyle={{fontSize: 12}}
      {...props}
    />
  );
}
