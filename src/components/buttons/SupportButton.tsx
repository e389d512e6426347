import {StyleSheet} from 'react-native';
import {translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';
import {sendWhatsAppMessageOrEmail} from './contactSupport';
import {IconButton} from './IconButton';

/** No screen uses this component yet. `sharedComponents` offers it. */
export function SupportButton() {
  return (
    <IconButton
      color={customColors.tertiaryText}
      icon="support"
      label={translate('ui_support')}
      onPress={sendWhatsAppMessageOrEmail}
      size={28}
      style={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: {alignSelf: 'flex-end', borderRadius: 22},
});
