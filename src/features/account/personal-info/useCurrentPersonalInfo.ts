import {useDispatch} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {storeReference} from '#/core/storeReference';
import {getPersonalInfo} from './actions';

/** Fetches the profile when the screen opens, unless it is cached. */
export function useCurrentPersonalInfo() {
  const dispatch = useDispatch();
  useOnOpening(() => storeReference.getState().personalInfo.payload ?? dispatch(getPersonalInfo()));
}
