import {useDispatch} from 'react-redux';
import {resendEmailCode, submitEmailVerificationActionPin} from '../actions';
import {EmailCodeForm} from '../components/EmailCodeForm';
import {NoEmailAccessSupportButton} from '../components/NoEmailAccessSupportButton';

/** Like `AccountRecoveryEmail`, for users who have forgotten their PIN. */
export function AccountRecoveryEmailPin() {
  const dispatch = useDispatch();
  return (
    <EmailCodeForm
      onResend={() => dispatch(resendEmailCode())}
      onSubmit={() => dispatch(submitEmailVerificationActionPin())}
      onSubmitAnalyticEventName="PIN_RECOVERY_EMAIL_CODE_SUBMITTED"
    >
      <NoEmailAccessSupportButton />
    </EmailCodeForm>
  );
}
