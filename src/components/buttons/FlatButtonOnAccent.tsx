import {colors} from '#/theme/theme';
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
      borderWidth={2}
      color="transparent"
      contentStyle={{minHeight: 44}}
      fontWeight="bold"
      textColor={colors.surface}
      {...props}
    />
  );
}
