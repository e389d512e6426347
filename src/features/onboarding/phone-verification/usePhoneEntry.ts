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
 * Restores this screen's phone number when the user returns, because other screens overwrite it in the
 * store.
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

/** The phone field and the request for a code, for all screens that ask for a phone number. */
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

  // Clear the error of an earlier visit.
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
      // Must come first, since it determines which code screen opens.
      dispatch(updatePinRecoveryStart(isPinRecovery));
      dispatch(createVerificationCode(false));
    },
  };
}
