import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {storeReference} from '#/core/storeReference';
import {getPersonalInfo} from './actions';

/**
 * Asks for the profile when the screen gets the focus and lacks it, as it does when a link opens it, or
 * when it may be old: an e-mail address is verified outside of the app.
 */
export function useCurrentPersonalInfo() {
  const dispatch = useDispatch();
  useOnFocus(() => {
    const {errorMessage, isLoading, payload} = storeReference.getState().personalInfo;
    const isCurrent = payload?.emailVerified && !errorMessage;
    if (!isCurrent && !isLoading) {
      dispatch(getPersonalInfo());
    }
  });
}
