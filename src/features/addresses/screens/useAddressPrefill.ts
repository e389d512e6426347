import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {setAddress, setAddressedTo} from '../actions';
import {isBlank, isEmpty} from '../fieldChecks';
import {getAddressState, getProfileAddress, getProfileName} from '../selectors';

/**
 * Fills in an empty address form from the profile. Runs only when the form opens, so that fields that the
 * user clears stay empty.
 */
export function useAddressPrefill() {
  const {address} = useSelector(getAddressState);
  const profileAddress = useSelector(getProfileAddress);
  const profileName = useSelector(getProfileName);
  const dispatch = useDispatch();

  useOnOpening(() => {
    const usesProfile = profileAddress && isBlank(address);
    if (usesProfile) {
      dispatch(setAddress(profileAddress));
    }
    const recipient = (usesProfile ? profileAddress : address)?.addressedTo;
    if (profileName && isEmpty(recipient)) {
      dispatch(setAddressedTo(profileName));
    }
  });
}
