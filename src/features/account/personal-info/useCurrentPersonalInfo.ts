import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFailure} from '#/core/cachedRecords';
import {storeReference} from '#/core/storeReference';
import {getPersonalInfo} from './actions';

/**
 * Fetches the profile whenever the screen gets the focus, until the e-mail address is verified. Users verify
 * the address outside the app.
 */
export function useCurrentPersonalInfo() {
  const dispatch = useDispatch();
  useOnFocus(() => {
    const state = storeReference.getState();
    if (!state.personalInfo.payload?.emailVerified || getFailure(state, 'profile')) {
      dispatch(getPersonalInfo());
    }
  });
}
