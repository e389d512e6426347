import {useDispatch} from 'react-redux';
import {NewPhoneForm} from '../../entry/NewPhoneForm';
import {updatePhoneNumber} from '../../phone-verification/actions';
import {createCodeForNewPhone} from '../actions';

export function AccountRecoveryNewPhoneEntry() {
  const dispatch = useDispatch();
  return (
    <NewPhoneForm
      changePhoneNumber={text => dispatch(updatePhoneNumber(text))}
      entryEventName="RECOVERY_PHONE_ENTRY"
      onSubmit={() => dispatch(createCodeForNewPhone())}
      onSubmitAnalyticEventName="RECOVERY_PHONE_ENTRY_NEXT_TAP"
    />
  );
}
