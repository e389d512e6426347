import {StyleSheet} from 'react-native';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';
import {sendWhatsAppMessageOrEmail} from './contactSupport';
import {MultiplatformPressable} from './MultiplatformPressable';

export function SupportButton() {
  return (
    <MultiplatformPressable
      accessibilityLabel={translate('ui_support')}
      onPress={sendWhatsAppMessageOrEmail}
      style={styles.box}
    >
      <Icon color={customColors.tertiaryText} name="support" size={28} />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
  },
});
