import {StyleSheet, Text} from 'react-native';
import {TERMS_AND_CONDTIONS} from '#/api/endpoints';
import {LinkText} from '#/components/text/LinkText';
import {translate} from '#/localisation/i18n';
import {colors, fonts, spacing} from '#/theme/theme';
import {PRIVACY_PAGE} from './privacyPage';

/** What a person agrees to by going on. The text has its first link at the "#", its second at the end. */
export function TermsLine() {
  const [beforeTerms, beforePrivacy] = translate(
    'signup_terms_of_service_and_privacy_policy',
  ).split('#');
  return (
    <Text style={styles.text}>
      {beforeTerms}
      <LinkText address={TERMS_AND_CONDTIONS} style={styles.link}>
        {translate('terms_of_service')}
      </LinkText>
      {beforePrivacy}
      <LinkText address={PRIVACY_PAGE} style={styles.link}>
        {translate('privacy_policy')}
      </LinkText>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.light,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.onSurface,
    marginVertical: spacing.spacing3x,
  },
  link: {textDecorationLine: 'underline'},
});
