import {useDispatch} from 'react-redux';
import {submitEmailVerificationActionPin} from '../actions';
import {EmailCodeForm} from '../components/EmailCodeForm';
import {NoEmailAccessSupportButton} from '../components/NoEmailAccessSupportButton';

/** Asks users who have forgotten their PIN for the code from the e-mail. */
export function AccountRecoveryEmailPin() {
  const dispatch = useDispatch();
  return (
    <EmailCodeForm
      onSubmit={() => dispatch(submitEmailVerificationActionPin())}
      onSubmitAnalyticEventName="PIN_RECOVERY_EMAIL_CODE_SUBMITTED"
    >
      <NoEmailAccessSupportButton />
    </EmailCodeForm>
  );
}
