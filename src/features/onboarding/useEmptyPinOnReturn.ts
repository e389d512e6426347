import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';

/** Going back clears the PIN: with four digits already there, it could not be submitted. */
export function useEmptyPinOnReturn(updatePin: (pin: string) => {type: string}) {
  const dispatch = useDispatch();
  useOnFocus(() => dispatch(updatePin('')));
}
