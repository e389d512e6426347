import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Whether the person waits for a request, and why the last one of this signed-out screen failed. */
export function useScreenRequest(screenName: string) {
  const {errorMessages, isAwaitingNetworkRequest} = useSelector(
    ({onboarding}: RootState) => onboarding,
  );
  return {errorMessage: errorMessages[screenName], isLoading: isAwaitingNetworkRequest};
}
