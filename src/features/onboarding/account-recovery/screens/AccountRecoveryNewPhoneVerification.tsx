import {useDispatch} from 'react-redux';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {confirmCodeForNewPhone} from '../actions';

export function AccountRecoveryNewPhoneVerification() {
  const phoneNumber = usePhoneOfCode();
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneVerification');
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhone())}
      phoneNumber={phoneNumber}
    />
  );
}
