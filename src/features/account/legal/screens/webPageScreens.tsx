import {FAQ, PRIVACY_POLICY, TERMS_AND_CONDTIONS} from '#/api/endpoints';
import {TavuWebView} from '#/components/web/TavuWebView';

export const TermsAndConditionsScreen = () => <TavuWebView url={TERMS_AND_CONDTIONS} />;
export const PrivacyPolicyScreen = () => <TavuWebView url={PRIVACY_POLICY} />;
export const FaqScreen = () => <TavuWebView url={FAQ} />;
