import {Text} from 'react-native';
import {TERMS_AND_CONDTIONS} from '#/api/endpoints';
import {LinkText} from '#/components/text/LinkText';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PRIVACY_PAGE} from './privacyPage';

/**
 * The terms that users accept by continuing. In the translated text, "#" stands for the first link. The
 * second link follows at the end.
 */
export function TermsLine() {
  const [beforeTerms, beforePrivacy] = translate(
    'signup_terms_of_service_and_privacy_policy',
  ).split('#');
  return (
    <Text style={textStyles.body}>
      {beforeTerms}
      <LinkText address={TERMS_AND_CONDTIONS}>{translate('terms_of_service')}</LinkText>
      {beforePrivacy}
      <LinkText address={PRIVACY_PAGE}>{translate('privacy_policy')}</LinkText>
    </Text>
  );
}
