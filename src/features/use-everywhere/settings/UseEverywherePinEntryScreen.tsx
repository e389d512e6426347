import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {completePinEntry, setAccountCreationPin} from '../actions';
import {useClearInputOnClose} from '../useClearInputOnClose';
import {useOwnError} from '../useOwnError';

/** The user accepts the card's contract here by entering the app's PIN. */
export function UseEverywherePinEntryScreen() {
  const pin = useSelector(({useEverywhere}: RootState) => useEverywhere.accountCreationPin);
  const error = useOwnError();
  const dispatch = useDispatch();
  useClearInputOnClose(setAccountCreationPin);
  return (
    <PinEntryScreen
      description={translate('use_everywhere_pin_accept')}
      errorMessage={error}
      onChange={typedPin => dispatch(setAccountCreationPin(typedPin))}
      onPinEntryComplete={typedPin => dispatch(completePinEntry(typedPin))}
      pinCode={pin}
    />
  );
}
