import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {completePinEntry, setAccountCreationPin, setErrorMessage} from '../actions';
import {useForgottenInput} from '../useForgottenInput';

/** Accepts the contract of the card with the app's own PIN. */
export function UseEverywherePinEntryScreen() {
  const {accountCreationPin, errorMessage} = useSelector(
    ({useEverywhere}: RootState) => useEverywhere,
  );
  const dispatch = useDispatch();
  useForgottenInput(setAccountCreationPin);
  // The error may come from another screen.
  useLayoutEffect(() => {
    dispatch(setErrorMessage(''));
  }, [dispatch]);
  return (
    <PinEntryScreen
      description={translate('use_everywhere_pin_accept')}
      errorMessage={errorMessage.message}
      onChange={pin => dispatch(setAccountCreationPin(pin))}
      onPinEntryComplete={pin => dispatch(completePinEntry(pin))}
      pinCode={accountCreationPin}
    />
  );
}
