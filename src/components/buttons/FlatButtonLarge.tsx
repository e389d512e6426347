import {StyleSheet} from 'react-native';
import {spacing} from '#/theme/theme';
import {FlatButton, type FlatButtonProps} from './FlatButton';

export function FlatButtonLarge(props: FlatButtonProps) {
  return (
    <FlatButton
      borderRadius={spacing.spacing8x}
      contentStyle={styles.content}
      fontWeight="bold"
      textStyle={styles.text}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  content: {minHeight: spacing.spacing8x},
  text: {fontSize: spacing.spacing2AndHalfx, maxWidth: '85%'},
});
