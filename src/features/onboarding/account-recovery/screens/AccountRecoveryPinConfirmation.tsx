import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {completedPinEntry, updatedSecondPin} from '../actions';
import {NewPinEntry} from '../components/NewPinEntry';

export function AccountRecoveryPinConfirmation() {
  const {secondPin, message} = useSelector(({accountRecoveryPin}: RootState) => accountRecoveryPin);
  const dispatch = useDispatch();
  return (
    <NewPinEntry
      description={translate('onboarding_code_prompt_verify')}
      errorMessage={message}
      onPinEntryComplete={() => dispatch(completedPinEntry())}
      pinCode={secondPin}
      updatePin={updatedSecondPin}
    />
  );
}
