import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FormField} from '#/components/fields/FormField';
import {MX_CODE} from '#/components/fields/Input';
import {isEditedInside} from '#/components/fields/isEditedInside';
import {PIN_LENGTH} from '#/components/pin/pinKeys';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {spacing} from '#/theme/theme';
import {OnboardingScreen} from '../../components/OnboardingScreen';
import {isEmailAddress} from '../../entry/isEmailAddress';
import {draftCredentialsAction, getAccountRecoveryValidTokenAction} from '../../pin-login/actions';
import * as actions from '../actions';
import {PinBoxes} from '../components/PinBoxes';
import {isPinValid} from '../isPinValid';

function findPinError(pin: string) {
  if (pin.length < PIN_LENGTH) {
    return translate('pin_incomplete');
  }
  return isPinValid(pin) ? null : translate('account_recovery_pin_too_short');
}

/** Asks for the credentials that will be valid once the user's identity is verified. */
export function AccountRecoveryUpdateCredentialsScreen() {
  const isPinRecovery = useSelector(
    ({accountRecovery}: RootState) => accountRecovery.isIDVPinRecovery,
  );
  const {errorMessage, isLoading} = useScreenRequest('AccountRecoveryUpdateCredentialsScreen');
  const [email, setEmail] = useState('');
  const [digits, setDigits] = useState<string[]>(Array(PIN_LENGTH).fill(''));
  const [phoneNumber, setPhoneNumber] = useState(MX_CODE);
  const [submitted, setSubmitted] = useState(false);
  const dispatch = useDispatch();

  useEffectWhen(isPinRecovery, () => dispatch(getAccountRecoveryValidTokenAction()));

  const pin = digits.join('');
  const pinError = findPinError(pin);
  const {national, number} = readPhoneNumber(phoneNumber);
  const hasPhoneNumber = isPinRecovery || national !== undefined;

  const confirm = () => {
    setSubmitted(true);
    if (pinError || !isEmailAddress(email) || !hasPhoneNumber) {
      return;
    }
    dispatch(actions.updateAccountRecoveryWithIDVNewPhoneNumber(number ?? ''));
    dispatch(actions.updateAccountRecoveryWithIDVNewPIN(pin));
    dispatch(actions.updateAccountRecoveryWithIDVNewEmail(email));
    dispatch(isPinRecovery ? draftCredentialsAction() : actions.createCodeForNewPhoneV2());
  };

  /** Wraps a setter so that it also clears the error, which was about the previous value. */
  const change =
    <Value,>(update: (value: Value) => void) =>
    (value: Value) => {
      update(value);
      dispatch(clearErrorMessage());
    };
  const typePhoneNumber = (text: string) =>
    setPhoneNumber(isEditedInside(text, phoneNumber) ? text : readPhoneNumber(text).display);

  return (
    <OnboardingScreen
      cta={translate('account_recovery_confirm_button')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid
      onSubmit={confirm}
    >
      <Section title={translate('account_recovery_new_email')}>
        <FormField
          autoCapitalize="none"
          autoComplete="email"
          autoFocus
          error={isEmailAddress(email) ? null : translate('account_recovery_invalid_email')}
          isSubmitted={submitted}
          keyboardType="email-address"
          label={translate('account_recovery_new_email_placeholder')}
          onChangeText={change((text: string) => setEmail(text.trim()))}
          value={email}
        />
      </Section>
      <Section title={translate('account_recovery_new_pin')}>
        <PinBoxes
          digits={digits}
          error={submitted ? pinError : null}
          label={translate('account_recovery_new_pin')}
          onChange={change(setDigits)}
        />
      </Section>
      {!isPinRecovery && (
        <Section title={translate('account_recovery_new_phone_number')}>
          <FormField
            autoComplete="tel"
            error={hasPhoneNumber ? null : translate('account_recovery_invalid_phone_number')}
            isSubmitted={submitted}
            keyboardType="phone-pad"
            label={translate('account_recovery_new_phone_number_placeholder')}
            onChangeText={change(typePhoneNumber)}
            value={phoneNumber}
          />
        </Section>
      )}
    </OnboardingScreen>
  );
}

const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.section}>
    <Text style={textStyles.bold}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {gap: spacing.spacing1x, marginBottom: spacing.spacing1x},
});
