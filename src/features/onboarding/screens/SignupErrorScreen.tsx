import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {LoadingView} from '#/components/messages/LoadingView';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {returnToFlowStart} from '../returnToFlowStart';
import {startSignupRequest} from '../sign-up/actions';
import {findRefusedDetail} from '../sign-up/refusedDetail';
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
  if (error?.canRetry) {
    return <ErrorScreen canRetry errorMessage={errorMessage} onRetry={requestAgain} />;
  }
  return findRefusedDetail(errorMessage) === 'email' ? (
    <EmailCorrection onSubmit={requestAgain} />
  ) : (
    <RejectedSignup errorMessage={errorMessage} />
  );
}

/**
 * Asks for another e-mail address. The user can't correct it on the screen where they first typed it, because
 * that screen would restart the sign-up.
 */
function EmailCorrection({onSubmit}: {onSubmit: () => void}) {
  const emailField = useEmailField();
  const {errorMessage} = useScreenRequest('SignupErrorScreen');
  return (
    <SimpleOnboardingScreen
      {...emailField}
      cta={translate('ui_continue_upper')}
      errorMessage={errorMessage}
      label={translate('signup_check_email')}
      onSubmit={onSubmit}
    />
  );
}

function RejectedSignup({errorMessage}: {errorMessage: string}) {
  const checkDetails = () => {
    const detail = findRefusedDetail(errorMessage);
    if (detail === 'phone') {
      // The user confirms the number again. If it has an account by now, the back end then says so.
      returnToFlowStart();
    } else if (detail === 'address') {
      navigate({routeName: 'AddressCompletion', params: {addressType: AddressType.SIGNUP}});
    } else {
      navigate({routeName: 'CurpDetailsEntry'});
    }
  };
  return (
    <FullScreenMessage
      buttonText={translate('ui_close')}
      icon={<ErrorIllustration height={128} width={160} />}
      onButtonPress={() => navigate({routeName: 'Start'})}
      onSecondaryButtonPress={checkDetails}
      secondaryButtonText={translate('signup_check_details')}
      title={errorMessage}
    />
  );
}
