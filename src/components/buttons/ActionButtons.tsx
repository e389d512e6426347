import {StyleSheet, View} from 'react-native';
import {spacing} from '#/theme/theme';
import {FlatButton} from './FlatButton';
import {TextButton} from './TextButton';

type ActionButtonsProps = {
  /** The text of the main button, which says what a press does, such as "Pagar $1,245.00". */
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** Ignores the second tap of a double tap on either button. */
  isGuarded?: boolean;
  secondText?: string;
  onSecondPress?: () => void;
};

/** The main button of a screen or sheet, with an optional second one below it. */
export function ActionButtons({
  text = '',
  onPress,
  disabled,
  loading,
  isGuarded,
  secondText = '',
  onSecondPress,
}: ActionButtonsProps) {
  return (
    <View style={styles.buttons}>
      {onPress && (
        <FlatButton
          disabled={disabled}
          isGuarded={isGuarded}
          loading={loading}
          onPress={onPress}
          text={text}
        />
      )}
      {onSecondPress && (
        <TextButton
          disabled={disabled}
          isGuarded={isGuarded}
          onPress={onSecondPress}
          text={secondText}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {alignSelf: 'stretch', gap: spacing.spacing1x},
});
