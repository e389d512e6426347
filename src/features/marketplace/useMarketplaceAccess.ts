import {useSelector} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {authenticateMarketplace} from '#/session/featureActions';

function requestAccess() {
  const {accessToken} = storeReference.getState().auth;
  if (accessToken) {
    storeReference.dispatch(authenticateMarketplace(accessToken));
  }
}

/**
 * Returns the marketplace's access token. If the last request for it failed, retries whenever the screen gets
 * the focus.
 */
export function useMarketplaceAccess() {
  const accessToken = useSelector(({marketplace}: RootState) => marketplace.accessToken);
  const isRefused = useSelector(({marketplace}: RootState) => marketplace.isAccessRefused);
  useOnFocus(() => {
    if (isRefused) {
      requestAccess();
    }
  });
  return {accessToken, isRefused, requestAccess};
}
