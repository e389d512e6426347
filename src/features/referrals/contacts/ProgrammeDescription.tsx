import {StyleSheet, Text, View} from 'react-native';
import {LinkText} from '#/components/text/LinkText';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {settings} from '#/platform/settings';
import {spacing} from '#/theme/theme';

export const REFERRAL_TERMS_PAGE = `${settings.websiteAddress}/es/legal/referrals`;

type ProgrammeDescriptionProps = {title: string; description: string};

/** The rewards for inviting friends, with a link to the terms. */
export const ProgrammeDescription = ({title, description}: ProgrammeDescriptionProps) => (
  <View style={styles.texts}>
    <ScreenTitle>{title}</ScreenTitle>
    <Text style={textStyles.body}>
      {description}{' '}
      <LinkText address={REFERRAL_TERMS_PAGE}>{translate('referral_screen_terms_apply')}</LinkText>
    </Text>
  </View>
);

const styles = StyleSheet.create({texts: {gap: spacing.spacing1x}});
