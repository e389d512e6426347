import {useState} from 'react';
import {Modal, StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FlatButton} from '#/components/buttons/FlatButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {textStyles} from '#/components/text/textStyles';
import {createVerificationCode} from '#/features/onboarding/phone-verification/actions';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

/** Offers help to a person whose code doesn't come. */
export function CodeEntrySupportButton() {
  const [isOpen, setIsOpen] = useState(false);
  const dispatch = useDispatch();
  const close = () => setIsOpen(false);

  const options: [TranslationKey, () => void][] = [
    ['onboarding_send_via_sms', () => dispatch(createVerificationCode(true))],
    ['ui_support', sendWhatsAppMessageOrEmail],
    ['ui_cancel', () => {}],
  ];

  return (
    <>
      <MultiplatformPressable
        accessibilityLabel={translate('onboarding_did_not_get_code')}
        displayAndroidAsIOS
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        <Icon name="support" size={28} />
      </MultiplatformPressable>
      <Modal onRequestClose={close} transparent visible={isOpen}>
        <BottomSheet isVisible={isOpen} onCancel={close}>
          <Text role="heading" style={styles.title}>
            {translate('onboarding_did_not_get_code')}
          </Text>
          <View style={styles.options}>
            {options.map(([key, choose]) => (
              <FlatButton
                key={key}
                mode="outlined"
                onPress={() => {
                  close();
                  choose();
                }}
                text={translate(key)}
              />
            ))}
          </View>
        </BottomSheet>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginRight: spacing.spacing1x,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {...textStyles.heading, textAlign: 'center'},
  options: {alignSelf: 'stretch', gap: spacing.spacing1x, marginTop: spacing.spacing2x},
});
