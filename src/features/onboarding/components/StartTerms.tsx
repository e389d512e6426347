import {StyleSheet, Text} from 'react-native';
import {LinkText} from '#/components/text/LinkText';
import {translate} from '#/localisation/i18n';
import {customColors, fonts} from '#/theme/theme';
import {PRIVACY_PAGE} from './privacyPage';

/** The words before the one link that the text holds, its address, its words, and what follows. */
const TEXT_WITH_LINK = /^(.*?)<a href="([^"]*)">(.+?)<\/a>(.*)$/s;

/** What a person agrees to by going on from the start screen. */
export function StartTerms() {
  const text = translate('onboarding_overview_terms_2');
  const [, before = text, address = '', words, after] = text.match(TEXT_WITH_LINK) ?? [];
  return (
    <Text style={styles.text}>
      {before}{' '}
      <LinkText address={address} style={styles.link}>
        {words}
      </LinkText>{' '}
      {after}{' '}
      <LinkText address={PRIVACY_PAGE} style={styles.link}>
        {translate('onboarding_privacy_policy')}
      </LinkText>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.regular,
    width: '85%',
    maxWidth: 400,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: customColors.white,
  },
  link: {textDecorationLine: 'underline', color: customColors.white},
});
