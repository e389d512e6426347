import {useDispatch, useSelector} from 'react-redux';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {setErrorMessage} from './actions';
import {getUseEverywhere} from './selectors';

/** The error message of the screen in front. It goes with the person, since all screens share it. */
export function useOwnError(): string {
  const dispatch = useDispatch();
  useOnLeaving(() => dispatch(setErrorMessage('')));
  return useSelector(getUseEverywhere).errorMessage.message;
}
