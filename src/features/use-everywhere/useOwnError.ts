import {useDispatch, useSelector} from 'react-redux';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {setErrorMessage} from './actions';
import {getUseEverywhere} from './selectors';

/** The current screen's error message. Cleared when the user leaves, because all screens share the field. */
export function useOwnError(): string {
  const dispatch = useDispatch();
  useOnLeaving(() => dispatch(setErrorMessage('')));
  return useSelector(getUseEverywhere).errorMessage.message;
}
