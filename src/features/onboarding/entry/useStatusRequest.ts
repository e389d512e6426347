import {useStore} from 'react-redux';
import type {RootState} from '#/core/state';
import {bootstrap} from '#/session/bootstrap/actions';
import {getUnderwritingStatus} from '../sign-up/actions';

/** Gives what asks anew where the person's application for credit stands. */
export function useStatusRequest(): () => void {
  const store = useStore<RootState>();
  return () => {
    store.dispatch(getUnderwritingStatus());
    // The payload tells it too. It may be on its way already, and slower than the pace of the calls.
    if (!store.getState().bootstrap.isLoading) {
      store.dispatch(bootstrap());
    }
  };
}
