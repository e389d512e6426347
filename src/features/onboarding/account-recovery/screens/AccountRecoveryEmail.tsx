import {useDispatch} from 'react-redux';
import {startPhoneRecovery, submitEmailVerificationAction} from '../actions';
import {ContactSupportButton} from '../components/ContactSupportButton';
import {EmailCodeForm} from '../components/EmailCodeForm';

export function AccountRecoveryEmail() {
  const dispatch = useDispatch();
  return (
    <EmailCodeForm
      onResend={() => dispatch(startPhoneRecovery())}
      onSubmit={() => dispatch(submitEmailVerificationAction())}
    >
      <ContactSupportButton />
    </EmailCodeForm>
  );
}
