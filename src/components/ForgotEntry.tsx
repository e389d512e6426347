/*
 * Renders the translated "forgot" text as a pressable that borrows its key styles from Entry, so
 * that it lines up with the digits.
 */
import {StyleSheet, Text} from 'react-native';
import {translate} from '#/localisation/i18n';
import {keyStyles} from './Entry';
import {MultiplatformPressable} from './MultiplatformPressable';
import {readableBlue} from './readableColor';
import {textStyles} from './textStyles';

type ForgotEntryProps = {onPress?: () => void; disabled?: boolean; condensed?: boolean};

/**
 * The disabled style sits on the whole pressable here, whereas Entry puts it on the text.
 * `onPress` receives no value.
 */
export function ForgotEntry({onPress, disabled, condensed}: ForgotEntryProps) {
  return (
    <MultiplatformPressable
      disabled={disabled}
      onPress={onPress}
      style={[keyStyles.key, condensed && keyStyles.condensed, disabled && keyStyles.disabled]}
    >
      <Text style={[textStyles.body, styles.text]}>{translate('ui_forgot')}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({text: {textAlign: 'center', color: readableBlue}});
