import {colors} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

export type TextButtonProps = Pick<
  FlatButtonProps,
  'text' | 'onPress' | 'disabled' | 'loading' | 'mode' | 'textColor' | 'style' | 'textStyle'
>;

export function TextButton({
  mode = 'text',
  textColor = colors.onSurface,
  ...others
}: TextButtonProps) {
  return (
    <FlatButton
      borderWidth={mode === 'outlined' ? 1 : 0}
      // Unlike a text button, an outlined one is not filled with grey while it is disabled.
      mode={mode === 'text' ? 'outlined' : mode}
      textColor={textColor}
      {...others}
    />
  );
}
