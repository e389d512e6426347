import {type Route, route} from '#/components/headers/screenOptions';
import {UpdatePinScreen} from '#/session/update-pin/UpdatePinScreen';
import {EmailEditScreen} from '../email-edit/EmailEditScreen';
import {PhoneEditScreen} from '../phone-update/PhoneEditScreen';
import {PhoneUpdateVerificationScreen} from '../phone-update/PhoneUpdateVerificationScreen';
import {AccountScreen} from './AccountScreen';
import {PersonalInfoScreen} from './PersonalInfoScreen';
import {SecurityScreen} from './SecurityScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountSettings: undefined;
    PersonalInfo: undefined;
    Security: undefined;
    UpdatePin: undefined;
    EmailEdit: undefined;
    PhoneEdit: undefined;
    /** The phone number that the code was sent to. */
    PhoneUpdateVerification: {phoneNumber: string};
  }
}

export const settingsRoutes: Route[] = [
  route('AccountSettings', () => AccountScreen, 'account_settings_screen_header'),
  route('PersonalInfo', () => PersonalInfoScreen, 'account_personal_information'),
  route('Security', () => SecurityScreen, 'security_security'),
  route('UpdatePin', () => UpdatePinScreen, 'security_update_pin'),
  route('EmailEdit', () => EmailEditScreen, 'email_update'),
  route('PhoneEdit', () => PhoneEditScreen, 'logged_in_update_phone_number'),
  route(
    'PhoneUpdateVerification',
    () => PhoneUpdateVerificationScreen,
    'logged_in_update_phone_number',
  ),
];
