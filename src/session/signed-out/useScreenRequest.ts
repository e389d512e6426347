import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Returns the loading state of the signed-out screens, and this screen's latest error. */
export function useScreenRequest(screenName: string) {
  const {errorMessages, isAwaitingNetworkRequest} = useSelector(
    ({onboarding}: RootState) => onboarding,
  );
  return {errorMessage: errorMessages[screenName], isLoading: isAwaitingNetworkRequest};
}
