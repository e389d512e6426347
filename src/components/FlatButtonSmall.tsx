/*
 * Presets FlatButton with a lower minimum height and a bold label of size 12. Callers may still
 * choose `color`, but the label colour is fixed.
 */
import {colors, sizes, spacing} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

type FlatButtonSmallProps = Pick<
  FlatButtonProps,
  'text' | 'onPress' | 'disabled' | 'color' | 'style'
>;

export function FlatButtonSmall(props: FlatButtonSmallProps) {
  return (
    <FlatButton
      borderRadius={sizes.borderRadius}
      contentStyle={{minHeight: spacing.spacing4x}}
      fontWeight="bold"
      textColor={colors.surface}
      textStyle={{fontSize: 12}}
      {...props}
    />
  );
}
