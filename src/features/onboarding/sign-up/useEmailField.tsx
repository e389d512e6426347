import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {EmailSuggestion} from '../entry/EmailSuggestion';
import {updateEmailAddress} from './actions';

/** The field of a form that asks for the e-mail address, and whether it is filled well. */
export function useEmailField() {
  const emailAddress = useSelector(({signup}: RootState) => signup.emailAddress);
  const isEmailAddressValid = useSelector(({signup}: RootState) => signup.isEmailAddressValid);
  const dispatch = useDispatch();
  const changeEmailAddress = (text: string) => dispatch(updateEmailAddress(text.trim()));

  const emailField = {
    autoComplete: 'email',
    autocapitalize: 'none',
    error: isEmailAddressValid ? null : translate('invalid_email'),
    keyboardType: 'email-address',
    maxLength: 50,
    placeholder: translate('ui_email'),
    remedy: <EmailSuggestion emailAddress={emailAddress} onAccept={changeEmailAddress} />,
    updateValue: changeEmailAddress,
    value: emailAddress,
  } as const;
  return {emailField, isEmailAddressValid};
}
