import {useState} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {returnToFlowStart} from '../returnToFlowStart';
import {invalidPinEntry, startSignupRequest} from '../sign-up/actions';
import {useEmailField} from '../sign-up/useEmailField';

/** Shows why the sign-up request has failed, unless the user can correct the cause on an earlier screen. */
export function SignupErrorScreen() {
  const error = useSelector(({signup}: RootState) => signup.requestError);
  const {isLoading} = useScreenRequest('SignupErrorScreen');
  const dispatch = useDispatch();
  const requestAgain = () => dispatch(startSignupRequest());

  if (isLoading) {
    return <LoadingView />;
  }
  const errorMessage = error?.getMessage() ?? '';
  return error?.canRetry ? (
    <ErrorScreen canRetry errorMessage={errorMessage} onRetry={requestAgain} />
  ) : (
    <RejectedSignup errorMessage={errorMessage} onSubmit={requestAgain} />
  );
}

/**
 * Asks for another e-mail address. The user can't correct it on the screen where they first typed it, because
 * that screen would restart the sign-up.
 */
function EmailCorrection({onSubmit}: {onSubmit: () => void}) {
  const emailField = useEmailField();
  return (
    <SimpleOnboardingScreen
      {...emailField}
      cta={translate('ui_continue_upper')}
      label={translate('signup_check_email')}
      onSubmit={onSubmit}
    />
  );
}

/** Lets the user choose what to correct, because only the text of the error message says what is wrong. */
function RejectedSignup({errorMessage, onSubmit}: {errorMessage: string; onSubmit: () => void}) {
  const [isCorrectingEmail, setIsCorrectingEmail] = useState(false);
  const dispatch = useDispatch();
  const choosePin = () => {
    dispatch(invalidPinEntry());
    navigate({routeName: 'SignupPinEntry'});
  };
  if (isCorrectingEmail) {
    return <EmailCorrection onSubmit={onSubmit} />;
  }
  return (
    <OnboardingScreen
      isValid
      label={errorMessage}
      onSecondPress={() => sendWhatsAppMessageOrEmail()}
      secondCta={translate('ui_support')}
      topIcon={ErrorIllustration}
    >
      <Text style={textStyles.label}>{translate('signup_check_details')}</Text>
      <OutlinedButton onPress={() => setIsCorrectingEmail(true)} text={translate('ui_email')} />
      <OutlinedButton
        // The user confirms the number again. If it has an account by now, the back end then says so.
        onPress={returnToFlowStart}
        text={translate('onboarding_phone_entry_phone_number')}
      />
      <OutlinedButton
        onPress={() => navigate({routeName: 'CurpDetailsEntry'})}
        text={translate('account_personal_information')}
      />
      <OutlinedButton
        onPress={() =>
          navigate({routeName: 'AddressCompletion', params: {addressType: AddressType.SIGNUP}})
        }
        text={translate('card_details_address')}
      />
      <OutlinedButton onPress={choosePin} text={translate('pin_entry_new_pin')} />
    </OnboardingScreen>
  );
}
