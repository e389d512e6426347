import {type Route, titled} from '#/components/headers/screenOptions';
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
    /** The number that the code was sent to. */
    PhoneUpdateVerification: {phoneNumber: string};
  }
}

export const settingsRoutes: Route[] = [
  titled('AccountSettings', 'account_settings_screen_header', () => AccountScreen),
  titled('PersonalInfo', 'account_personal_information', () => PersonalInfoScreen),
  titled('Security', 'security_security', () => SecurityScreen),
  titled('UpdatePin', 'security_update_pin', () => UpdatePinScreen),
  titled('EmailEdit', 'email_update', () => EmailEditScreen),
  titled('PhoneEdit', 'logged_in_update_phone_number', () => PhoneEditScreen),
  titled(
    'PhoneUpdateVerification',
    'logged_in_update_phone_number',
    () => PhoneUpdateVerificationScreen,
  ),
];
