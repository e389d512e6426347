import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {EmployeeSettingsScreen} from './screens/EmployeeSettingsScreen';
import {LegalScreen} from './screens/LegalScreen';
import {LicensesScreen} from './screens/LicensesScreen';
import {FaqScreen, PrivacyPolicyScreen, TermsAndConditionsScreen} from './screens/webPageScreens';

declare module '#/core/navigation' {
  interface RouteParams {
    Legal: undefined;
    TermsAndCondition: undefined;
    PrivacyPolicy: undefined;
    Faq: undefined;
    Licenses: undefined;
    EmployeeSettings: undefined;
  }
}

export const legalRoutes: Route[] = [
  {
    name: 'Legal',
    getComponent: () => LegalScreen,
    options: maybeGetHeaderWithName(translate('legal_legal')),
  },
  {
    name: 'TermsAndCondition',
    getComponent: () => TermsAndConditionsScreen,
    options: maybeGetHeaderWithName(translate('legal_terms_and_conditions')),
  },
  {
    name: 'PrivacyPolicy',
    getComponent: () => PrivacyPolicyScreen,
    options: maybeGetHeaderWithName(translate('legal_privacy_policy')),
  },
  {
    name: 'Faq',
    getComponent: () => FaqScreen,
    options: maybeGetHeaderWithName(translate('account_faq')),
  },
  {
    name: 'Licenses',
    getComponent: () => LicensesScreen,
    options: maybeGetHeaderWithName(translate('legal_software_licenses')),
  },
  {
    name: 'EmployeeSettings',
    getComponent: () => EmployeeSettingsScreen,
    options: maybeGetHeaderWithName(translate('employee_settings_title')),
  },
];
