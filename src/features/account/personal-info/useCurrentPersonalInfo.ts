import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {storeReference} from '#/core/storeReference';
import {getPersonalInfo} from './actions';

/**
 * Fetches the profile when the screen gets the focus, if it is missing (a link may have opened the
 * screen) or may be outdated (e-mail addresses are verified outside the app).
 */
export function useCurrentPersonalInfo() {
  const dispatch = useDispatch();
  useOnFocus(() => {
    const {errorMessage, payload} = storeReference.getState().personalInfo;
    if (!payload?.emailVerified || errorMessage) {
      dispatch(getPersonalInfo());
    }
  });
}
