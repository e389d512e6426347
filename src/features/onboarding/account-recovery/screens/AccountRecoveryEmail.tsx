import {useDispatch} from 'react-redux';
import {submitEmailVerificationAction} from '../actions';
import {ContactSupportButton} from '../components/ContactSupportButton';
import {EmailCodeForm} from '../components/EmailCodeForm';

export function AccountRecoveryEmail() {
  const dispatch = useDispatch();
  return (
    <EmailCodeForm onSubmit={() => dispatch(submitEmailVerificationAction())}>
      <ContactSupportButton />
    </EmailCodeForm>
  );
}
