import {useDispatch, useSelector} from 'react-redux';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {setErrorMessage} from './actions';
import {getUseEverywhere} from './selectors';

/**
 * Returns the error message of the current screen. Cleared when the user leaves the screen, because all
 * screens store their errors in the same field.
 */
export function useOwnError(): string {
  const dispatch = useDispatch();
  useOnLeaving(() => dispatch(setErrorMessage('')));
  return useSelector(getUseEverywhere).errorMessage.message;
}
