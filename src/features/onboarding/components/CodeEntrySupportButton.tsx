import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {TextButton} from '#/components/buttons/TextButton';
import {NavigationIconButton} from '#/components/headers/NavigationIconButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {createVerificationCode} from '../phone-verification/actions';
import {returnToFlowStart} from '../returnToFlowStart';
import {getSigningIn} from '../selectors';

/** A button that opens help for users who haven't received their code. */
export function CodeEntrySupportButton() {
  const [isOpen, setIsOpen] = useState(false);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();
  const close = () => setIsOpen(false);

  const updatePhoneNumber = () => {
    close();
    if (signingIn) {
      navigate({routeName: 'PhoneRecoveryCurpEntry'});
    } else {
      // Users who sign up have no account to recover. They may have mistyped the number, so let them correct
      // it.
      returnToFlowStart();
    }
  };

  const sendBySms = () => {
    close();
    dispatch(createVerificationCode(true));
  };

  const contactSupport = () => {
    close();
    sendWhatsAppMessageOrEmail();
  };

  return (
    <>
      <NavigationIconButton
        icon="support"
        label={translate('onboarding_did_not_get_code')}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      />
      <BottomSheet
        isVisible={isOpen}
        onCancel={close}
        title={translate('onboarding_did_not_get_code')}
      >
        <View style={styles.options}>
          <OutlinedButton onPress={updatePhoneNumber} text={translate('onboarding_update_phone')} />
          <OutlinedButton
            disabled={isLoading}
            loading={isLoading}
            onPress={sendBySms}
            text={translate('onboarding_send_via_sms')}
          />
          <OutlinedButton onPress={contactSupport} text={translate('ui_support')} />
          <TextButton onPress={close} text={translate('ui_cancel')} />
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: {marginRight: spacing.spacingHalfx},
  options: {alignSelf: 'stretch', gap: spacing.spacing1x},
});
