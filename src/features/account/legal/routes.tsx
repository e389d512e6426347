import {type Route, titled} from '#/components/headers/screenOptions';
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
  titled('Legal', 'legal_legal', () => LegalScreen),
  titled('TermsAndCondition', 'legal_terms_and_conditions', () => TermsAndConditionsScreen),
  titled('PrivacyPolicy', 'legal_privacy_policy', () => PrivacyPolicyScreen),
  titled('Faq', 'account_faq', () => FaqScreen),
  titled('Licenses', 'legal_software_licenses', () => LicensesScreen),
  titled('EmployeeSettings', 'employee_settings_title', () => EmployeeSettingsScreen),
];
