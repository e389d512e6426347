import {StyleSheet} from 'react-native';
import {colors, spacing} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

type RoundedButtonProps = Pick<
  FlatButtonProps,
  'text' | 'onPress' | 'disabled' | 'loading' | 'icon' | 'style'
>;

export function RoundedButton(props: RoundedButtonProps) {
  return (
    <FlatButton
      borderRadius={spacing.spacing4x}
      color={colors.surface}
      contentStyle={styles.content}
      fontWeight="bold"
      textColor={colors.primary}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  content: {minHeight: spacing.spacing7x, minWidth: 140},
});
