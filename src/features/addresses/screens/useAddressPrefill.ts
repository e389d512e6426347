import {useEffect, useEffectEvent} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {setAddress, setAddressedTo} from '../actions';
import {isBlank, isEmpty} from '../fieldChecks';
import {getAddressState, getProfileAddress, getProfileName} from '../selectors';

/**
 * Begins a blank form with what the profile tells. Only when the form opens: whoever empties a
 * field wants it empty.
 */
export function useAddressPrefill() {
  const {address} = useSelector(getAddressState);
  const profileAddress = useSelector(getProfileAddress);
  const profileName = useSelector(getProfileName);
  const dispatch = useDispatch();

  const prefill = useEffectEvent(() => {
    const usesProfile = profileAddress && isBlank(address);
    if (usesProfile) {
      dispatch(setAddress(profileAddress));
    }
    const recipient = (usesProfile ? profileAddress : address)?.addressedTo;
    if (profileName && isEmpty(recipient)) {
      dispatch(setAddressedTo(profileName));
    }
  });
  useEffect(() => prefill(), []);
}
