import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';

type NewPhoneFormProps = {
  changePhoneNumber: (text: string) => void;
  /** The analytics event that is sent when the form opens. */
  entryEventName: PlainEventName;
  onSubmit: () => void;
  onSubmitAnalyticEventName: PlainEventName;
};

/** Asks for the account's new phone number. */
export function NewPhoneForm({changePhoneNumber, entryEventName, ...submit}: NewPhoneFormProps) {
  const {phoneForm} = usePhoneEntry();
  const {errorMessage} = useScreenRequest('AccountRecoveryNewPhoneEntry');
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      {...submit}
      {...phoneForm}
      errorMessage={errorMessage}
      label={translate('onboarding_new_number')}
      onMount={() => dispatch(emitAnalyticEventAction({name: entryEventName}))}
      updateValue={changePhoneNumber}
    />
  );
}
