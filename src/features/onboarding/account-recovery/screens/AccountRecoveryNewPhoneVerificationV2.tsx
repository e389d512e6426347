import {useDispatch, useSelector} from 'react-redux';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {confirmCodeForNewPhoneV2, createCodeForNewPhoneV2} from '../actions';
import {ResendBySms} from '../components/ResendBySms';
import {getNewPhoneNumber} from '../selectors';

/** For users who verify their identity: checks the phone number that is one of their new credentials. */
export function AccountRecoveryNewPhoneVerificationV2() {
  const phoneNumber = useSelector(getNewPhoneNumber) ?? '';
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneVerificationV2');
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhoneV2())}
      phoneNumber={readPhoneNumber(phoneNumber).display}
    >
      <ResendBySms
        requestingScreen="AccountRecoveryUpdateCredentialsScreen"
        createCode={createCodeForNewPhoneV2}
      />
    </PhoneCodeForm>
  );
}
