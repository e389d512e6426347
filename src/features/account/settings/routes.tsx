import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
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
  {
    name: 'AccountSettings',
    getComponent: () => AccountScreen,
    options: maybeGetHeaderWithName(translate('account_settings_screen_header')),
  },
  {
    name: 'PersonalInfo',
    getComponent: () => PersonalInfoScreen,
    options: maybeGetHeaderWithName(translate('account_personal_information')),
  },
  {
    name: 'Security',
    getComponent: () => SecurityScreen,
    options: maybeGetHeaderWithName(translate('security_security')),
  },
  {
    name: 'UpdatePin',
    getComponent: () => UpdatePinScreen,
    options: maybeGetHeaderWithName(translate('security_update_pin')),
  },
  {
    name: 'EmailEdit',
    getComponent: () => EmailEditScreen,
    options: maybeGetHeaderWithName(translate('email_update')),
  },
  {
    name: 'PhoneEdit',
    getComponent: () => PhoneEditScreen,
    options: maybeGetHeaderWithName(translate('logged_in_update_phone_number')),
  },
  {
    name: 'PhoneUpdateVerification',
    getComponent: () => PhoneUpdateVerificationScreen,
    options: maybeGetHeaderWithName(translate('logged_in_update_phone_number')),
  },
];
