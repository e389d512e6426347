import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {confirmCodeForNewPhone, createCodeForNewPhone} from '../actions';
import {ResendBySms} from '../components/ResendBySms';

export function AccountRecoveryNewPhoneVerification() {
  const phoneNumber = usePhoneOfCode();
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryNewPhoneVerification,
  );
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhone())}
      phoneNumber={phoneNumber}
    >
      <ResendBySms askingScreen="AccountRecoveryNewPhoneEntry" createCode={createCodeForNewPhone} />
    </PhoneCodeForm>
  );
}
