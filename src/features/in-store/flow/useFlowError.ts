import {useDispatch, useSelector} from 'react-redux';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {removeErrorMessage} from '../ott/actions';
import {getOtt} from '../ott/selectors';

/** Returns the purchase's error message, and clears it when the user leaves the screen. */
export function useFlowError(): string {
  const dispatch = useDispatch();
  useOnLeaving(() => dispatch(removeErrorMessage()));
  return useSelector(getOtt).errorMessage;
}
