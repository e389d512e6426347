import {useDispatch} from 'react-redux';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {confirmCodeForNewPhone, createCodeForNewPhone} from '../actions';
import {ResendBySms} from '../components/ResendBySms';

export function AccountRecoveryNewPhoneVerification() {
  const phoneNumber = usePhoneOfCode();
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneVerification');
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhone())}
      phoneNumber={phoneNumber}
    >
      <ResendBySms
        requestingScreen="AccountRecoveryNewPhoneEntry"
        createCode={createCodeForNewPhone}
      />
    </PhoneCodeForm>
  );
}
