import {Dimensions, ScrollView, StyleSheet, Text, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextWithLink} from '#/components/text/TextWithLink';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {colors, customColors, secondaryFont, spacing} from '#/theme/theme';
import {PRIVACY_PAGE} from '../components/privacyPage';

/** 12 on the narrowest phones, 16 on the wide ones, and not much more on a tablet. */
const textSize = Math.min(12 + (4 * (Dimensions.get('window').width - 320)) / 94, 18);

/** The application was rejected: tells why, and offers no way into the app. */
export function ApplicationRejection() {
  const isApproved = useSelector(({signup}: RootState) => signup.isApproved);
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <Text role="heading" style={styles.title}>
            {isApproved ? '' : translate('application_rejection_screen_title')}
          </Text>
          <TextWithLink
            firstText={translate('application_rejection_screen_description')}
            fontSize={textSize}
            innerText={translate('privacy_policy_text')}
            lastText="."
            linkUrl={PRIVACY_PAGE}
          />
        </View>
        <FlatButton
          fontWeight="bold"
          onPress={() => openAddress(settings.rejectionHelpAddress).catch(() => {})}
          text={translate('application_rejection_screen_cta')}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: spacing.spacing3x,
    gap: spacing.spacing3x,
  },
  message: {gap: spacing.spacing3x},
  title: {
    ...secondaryFont.medium,
    fontSize: 1.5 * textSize,
    lineHeight: 1.4 * 1.5 * textSize,
    textAlign: 'center',
    color: customColors.secondaryText,
  },
});
