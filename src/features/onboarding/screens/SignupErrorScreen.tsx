import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import type {RootState} from '#/core/state';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {startSignupRequest} from '../sign-up/actions';

/** Shows why the sign-up request has failed, unless the user can correct the cause on an earlier screen. */
export function SignupErrorScreen() {
  const error = useSelector(({signup}: RootState) => signup.requestError);
  const {isLoading} = useScreenRequest('SignupErrorScreen');
  const dispatch = useDispatch();

  if (isLoading) {
    return <LoadingView />;
  }
  return (
    <ErrorScreen
      canRetry={error?.canRetry}
      errorMessage={error?.getMessage()}
      onRetry={() => dispatch(startSignupRequest())}
    />
  );
}
