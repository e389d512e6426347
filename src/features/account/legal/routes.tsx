import {type Route, route} from '#/components/headers/screenOptions';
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
  route('Legal', () => LegalScreen, 'legal_legal'),
  route('TermsAndCondition', () => TermsAndConditionsScreen, 'legal_terms_and_conditions'),
  route('PrivacyPolicy', () => PrivacyPolicyScreen, 'legal_privacy_policy'),
  route('Faq', () => FaqScreen, 'account_faq'),
  route('Licenses', () => LicensesScreen, 'legal_software_licenses'),
  route('EmployeeSettings', () => EmployeeSettingsScreen, 'employee_settings_title'),
];
