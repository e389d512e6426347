import {useDispatch} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';

/** Who comes back types the PIN anew: with four digits there is no other way on. */
export function useEmptyPinOnReturn(updatePin: (pin: string) => {type: string}) {
  const dispatch = useDispatch();
  useOnFocus(() => dispatch(updatePin('')));
}
