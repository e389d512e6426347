import {useRef} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {useOnLeaving} from '#/components/screens/useOnLeaving';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {createVerificationCode, updatePhoneNumber, updatePinRecoveryStart} from './actions';

/**
 * Restores the phone number of this screen when the user returns to it, because other screens overwrite the
 * stored number.
 */
function useRestoredPhoneNumber() {
  const store = useStore<RootState>();
  const lastNumber = useRef<string>(undefined);

  useOnFocus(() => {
    if (lastNumber.current !== undefined) {
      store.dispatch(updatePhoneNumber(lastNumber.current));
    }
  });
  useOnLeaving(() => {
    lastNumber.current = store.getState().mobileVerification.phoneNumberDisplay;
  });
}

/** Returns the properties of a phone field, and a function that requests a code for the typed number. */
export function usePhoneEntry() {
  const phoneNumber = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.phoneNumberDisplay,
  );
  const isPhoneNumberValid = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.isPhoneNumberValid,
  );
  const request = useScreenRequest('PhoneEntry');
  const dispatch = useDispatch();
  useRestoredPhoneNumber();

  // Clear the error from an earlier visit of this screen.
  useOnOpening(() => dispatch(clearErrorMessage()));

  const phoneForm = {
    ...request,
    autoComplete: 'tel',
    cta: translate('ui_continue'),
    error: isPhoneNumberValid ? null : translate('account_recovery_invalid_phone_number'),
    isValid: isPhoneNumberValid,
    keyboardType: 'phone-pad',
    updateValue: (text: string) => dispatch(updatePhoneNumber(text)),
    value: phoneNumber,
  } as const;
  return {
    phoneForm,
    requestCode({isPinRecovery = false} = {}) {
      // Dispatch this action first, because it determines which code screen opens.
      dispatch(updatePinRecoveryStart(isPinRecovery));
      dispatch(createVerificationCode(false));
    },
  };
}
