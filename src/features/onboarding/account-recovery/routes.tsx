import {
  getInterventionHeader,
  maybeGetHeaderWithName,
  type Route,
} from '#/components/headers/screenOptions';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {CodeEntrySupportButton} from '../components/CodeEntrySupportButton';
import {VerifyIDInterventionScreen} from '../identity-verification/screens/VerifyIDInterventionScreen';
import {ApplicationRejection} from '../screens/ApplicationRejection';
import {AccountRecoveryAccessToEmailChoice} from './screens/AccountRecoveryAccessToEmailChoice';
import {AccountRecoveryChoice} from './screens/AccountRecoveryChoice';
import {AccountRecoveryEmail} from './screens/AccountRecoveryEmail';
import {AccountRecoveryEmailPin} from './screens/AccountRecoveryEmailPin';
import {AccountRecoveryInterstitialContinueScreen} from './screens/AccountRecoveryInterstitialContinueScreen';
import {AccountRecoveryMobileVerificationEntry} from './screens/AccountRecoveryMobileVerificationEntry';
import {AccountRecoveryNewPhoneEntry} from './screens/AccountRecoveryNewPhoneEntry';
import {AccountRecoveryNewPhoneVerification} from './screens/AccountRecoveryNewPhoneVerification';
import {AccountRecoveryNewPhoneVerificationV2} from './screens/AccountRecoveryNewPhoneVerificationV2';
import {AccountRecoveryPinConfirmation} from './screens/AccountRecoveryPinConfirmation';
import {AccountRecoveryPinEntry} from './screens/AccountRecoveryPinEntry';
import {AccountRecoveryPinLogin} from './screens/AccountRecoveryPinLogin';
import {AccountRecoverySupport} from './screens/AccountRecoverySupport';
import {AccountRecoveryUpdateCredentialsScreen} from './screens/AccountRecoveryUpdateCredentialsScreen';
import {AccountRecoveryVerificationInProgressScreen} from './screens/AccountRecoveryVerificationInProgressScreen';
import {AccountRecoveryWrongCurpErrorScreen} from './screens/AccountRecoveryWrongCurpErrorScreen';
import {PhoneRecoveryCurpEntry} from './screens/PhoneRecoveryCurpEntry';
import {PhoneRecoveryPinEntry} from './screens/PhoneRecoveryPinEntry';
import {PinRecoveryPhoneEntry} from './screens/PinRecoveryPhoneEntry';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountRecoveryChoice: undefined;
    PhoneRecoveryCurpEntry: undefined;
    AccountRecoveryVerificationInProgress: undefined;
    AccountRecoveryAccessToEmailChoice: undefined;
    AccountRecoveryContinueInterstitial: undefined;
    ApplicationRejection: undefined;
    AccountRecoveryWrongCurpError: undefined;
    AccountRecoveryUpdateCredentialsScreen: undefined;
    AccountRecoveryINEVerification: undefined;
    PhoneRecoveryPinEntry: undefined;
    AccountRecoveryEmail: undefined;
    AccountRecoveryNewPhoneEntry: undefined;
    AccountRecoveryNewPhoneVerification: {phoneNumber: string};
    AccountRecoveryNewPhoneVerificationV2: undefined;
    AccountRecoveryPinLogin: undefined;
    PinRecoveryPhoneEntry: undefined;
    AccountRecoveryMobileVerificationEntry: {phoneNumber: string};
    AccountRecoveryEmailPin: undefined;
    AccountRecoverySupport: undefined;
    AccountRecoveryPinEntry: undefined;
    AccountRecoveryPinConfirmation: undefined;
  }
}

const recoveryHeader = maybeGetHeaderWithName(translate('onboarding_account_recovery'));

const closeToStart = {route: {}, navigation: {goBack: () => navigate({routeName: 'Start'})}};

/** The screens for users who have lost their phone. */
const phoneRecoveryRoutes: Route[] = [
  {
    name: 'PhoneRecoveryCurpEntry',
    getComponent: () => PhoneRecoveryCurpEntry,
    options: {title: 'CURP'},
  },
  {
    name: 'AccountRecoveryAccessToEmailChoice',
    getComponent: () => AccountRecoveryAccessToEmailChoice,
    options: recoveryHeader,
  },
  {
    name: 'ApplicationRejection',
    getComponent: () => ApplicationRejection,
    options: maybeGetHeaderWithName(translate('account_recovery_application_rejected')),
  },
  {
    name: 'AccountRecoveryWrongCurpError',
    getComponent: () => AccountRecoveryWrongCurpErrorScreen,
    options: maybeGetHeaderWithName(translate('account_recovery_not_available')),
  },
  {name: 'PhoneRecoveryPinEntry', getComponent: () => PhoneRecoveryPinEntry},
  {name: 'AccountRecoveryEmail', getComponent: () => AccountRecoveryEmail},
  {name: 'AccountRecoveryNewPhoneEntry', getComponent: () => AccountRecoveryNewPhoneEntry},
  {
    name: 'AccountRecoveryNewPhoneVerification',
    getComponent: () => AccountRecoveryNewPhoneVerification,
  },
  {name: 'AccountRecoveryPinLogin', getComponent: () => AccountRecoveryPinLogin},
];

/** The screens for users who have forgotten their PIN. */
const pinRecoveryRoutes: Route[] = [
  {name: 'PinRecoveryPhoneEntry', getComponent: () => PinRecoveryPhoneEntry},
  {
    name: 'AccountRecoveryMobileVerificationEntry',
    getComponent: () => AccountRecoveryMobileVerificationEntry,
    options: {headerRight: () => <CodeEntrySupportButton />},
  },
  {name: 'AccountRecoveryEmailPin', getComponent: () => AccountRecoveryEmailPin},
  {name: 'AccountRecoverySupport', getComponent: () => AccountRecoverySupport},
  {name: 'AccountRecoveryPinEntry', getComponent: () => AccountRecoveryPinEntry},
  {name: 'AccountRecoveryPinConfirmation', getComponent: () => AccountRecoveryPinConfirmation},
];

/** The screens for users who can't read their e-mail, and verify their identity instead. */
const identityRecoveryRoutes: Route[] = [
  {
    name: 'AccountRecoveryContinueInterstitial',
    getComponent: () => AccountRecoveryInterstitialContinueScreen,
    options: recoveryHeader,
  },
  {
    name: 'AccountRecoveryUpdateCredentialsScreen',
    getComponent: () => AccountRecoveryUpdateCredentialsScreen,
    options: maybeGetHeaderWithName(translate('account_recovery_update_your_info')),
  },
  {
    name: 'AccountRecoveryNewPhoneVerificationV2',
    getComponent: () => AccountRecoveryNewPhoneVerificationV2,
  },
  {
    name: 'AccountRecoveryINEVerification',
    getComponent: () => VerifyIDInterventionScreen,
    options: recoveryHeader,
  },
  {
    name: 'AccountRecoveryVerificationInProgress',
    getComponent: () => AccountRecoveryVerificationInProgressScreen,
    options: getInterventionHeader(
      closeToStart,
      translate('account_recovery_verification_in_progress'),
    ),
  },
];

export const accountRecoveryRoutes: Route[] = [
  {name: 'AccountRecoveryChoice', getComponent: () => AccountRecoveryChoice},
  ...phoneRecoveryRoutes,
  ...pinRecoveryRoutes,
  ...identityRecoveryRoutes,
];
