import {useDispatch, useSelector} from 'react-redux';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {confirmCodeForNewPhoneV2} from '../actions';
import {getNewPhoneNumber} from '../selectors';

/** Confirms the new phone number of users who recover their account with an identity check. */
export function AccountRecoveryNewPhoneVerificationV2() {
  const phoneNumber = useSelector(getNewPhoneNumber) ?? '';
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneVerificationV2');
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhoneV2())}
      phoneNumber={readPhoneNumber(phoneNumber).display}
    />
  );
}
