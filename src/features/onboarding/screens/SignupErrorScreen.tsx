import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import type {RootState} from '#/core/state';
import {startSignupRequest} from '../sign-up/actions';

/** The request for the account failed, for a reason that no other screen can tell of. */
export function SignupErrorScreen() {
  const error = useSelector(({signup}: RootState) => signup.requestError);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();
  return isLoading ? (
    <LoadingView />
  ) : (
    <ErrorScreen
      canRetry={error?.canRetry}
      errorMessage={error?.getMessage()}
      onRetry={() => dispatch(startSignupRequest())}
    />
  );
}
