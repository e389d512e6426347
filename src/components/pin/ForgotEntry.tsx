import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {keyStyles, MAX_KEY_FONT_SCALE} from './Entry';

type ForgotEntryProps = {onPress?: () => void; disabled?: boolean; condensed?: boolean};

export function ForgotEntry({onPress, disabled, condensed}: ForgotEntryProps) {
  return (
    <MultiplatformPressable
      disabled={disabled}
      onPress={onPress}
      style={[keyStyles.key, condensed && keyStyles.condensed]}
    >
      <Text maxFontSizeMultiplier={MAX_KEY_FONT_SCALE} style={[textStyles.body, styles.text]}>
        {translate('ui_forgot')}
      </Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({text: {textAlign: 'center', color: readableBlue}});
