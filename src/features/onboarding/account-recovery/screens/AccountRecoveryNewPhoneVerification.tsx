import {useDispatch} from 'react-redux';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {ResendCode} from '../../entry/ResendCode';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {confirmCodeForNewPhone, createCodeForNewPhone} from '../actions';

export function AccountRecoveryNewPhoneVerification() {
  const phoneNumber = usePhoneOfCode();
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneVerification');
  const {errorMessage: resendError} = useScreenRequest('AccountRecoveryNewPhoneEntry');
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhone())}
      phoneNumber={phoneNumber}
    >
      <ResendCode errorMessage={resendError} onPress={() => dispatch(createCodeForNewPhone())} />
    </PhoneCodeForm>
  );
}
