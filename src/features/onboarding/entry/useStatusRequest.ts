import {useStore} from 'react-redux';
import type {RootState} from '#/core/state';
import {bootstrap} from '#/session/bootstrap/actions';
import {getUnderwritingStatus} from '../sign-up/actions';

/** Returns a function that reloads the status of the user's application for credit. */
export function useStatusRequest(): () => void {
  const store = useStore<RootState>();
  return () => {
    store.dispatch(getUnderwritingStatus());
    // The bootstrap payload contains the status, too. Don't request the payload while it is already loading.
    if (!store.getState().bootstrap.isLoading) {
      store.dispatch(bootstrap());
    }
  };
}
