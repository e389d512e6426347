import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {readEmail} from '#/localisation/typedText';
import {EmailSuggestion} from '../entry/EmailSuggestion';
import {updateEmailAddress} from './actions';

/** Returns the properties of a text field for the user's e-mail address. */
export function useEmailField() {
  const emailAddress = useSelector(({signup}: RootState) => signup.emailAddress);
  const isEmailAddressValid = useSelector(({signup}: RootState) => signup.isEmailAddressValid);
  const dispatch = useDispatch();
  const changeEmailAddress = (text: string) => dispatch(updateEmailAddress(readEmail(text)));

  return {
    autoComplete: 'email',
    autocapitalize: 'none',
    error: isEmailAddressValid ? null : translate('invalid_email'),
    isValid: isEmailAddressValid,
    keyboardType: 'email-address',
    placeholder: translate('ui_email'),
    remedy: <EmailSuggestion emailAddress={emailAddress} onAccept={changeEmailAddress} />,
    updateValue: changeEmailAddress,
    value: emailAddress,
  } as const;
}
