import {useDispatch} from 'react-redux';
import {NewPhoneForm} from '#/features/onboarding/entry/NewPhoneForm';
import {updatePhoneNumberWhileLoggedIn} from '#/features/onboarding/phone-verification/actions';
import {createCodeForUpdatedPhone} from './actions';

/** The form in which signed-in users enter a new phone number. */
export function PhoneEditScreen() {
  const dispatch = useDispatch();
  return (
    <NewPhoneForm
      changePhoneNumber={text => dispatch(updatePhoneNumberWhileLoggedIn(text))}
      entryEventName="PHONE_UPDATE_ENTRY"
      onSubmit={() => dispatch(createCodeForUpdatedPhone())}
      onSubmitAnalyticEventName="PHONE_UPDATE_ENTRY_NEXT_TAP"
    />
  );
}
