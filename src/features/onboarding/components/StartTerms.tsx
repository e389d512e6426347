import {StyleSheet, Text} from 'react-native';
import {LinkText} from '#/components/text/LinkText';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';
import {PRIVACY_PAGE} from './privacyPage';

/**
 * Splits a text with a link into four parts: the text before the link, its URL, its text, and the text after
 * it.
 */
const TEXT_WITH_LINK = /^(.*?)<a href="([^"]*)">(.+?)<\/a>(.*)$/s;

/** The terms that users accept by continuing from the start screen. */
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
    ...textStyles.body,
    textAlign: 'center',
    color: customColors.white,
  },
  link: {color: customColors.white},
});
