import {useDispatch, useSelector} from 'react-redux';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {removeErrorMessage} from '../ott/actions';
import {getOtt} from '../ott/selectors';

/** The error message of the screen. It is cleared when the user leaves. */
export function useFlowError(): string {
  const dispatch = useDispatch();
  useOnLeaving(() => dispatch(removeErrorMessage()));
  return useSelector(getOtt).errorMessage;
}
