import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {statusBar} from '#/platform/statusBar';
import {WaitlistIllustration} from '#/svg/illustrations/WaitlistIllustration';
import {colors, customColors, fonts, secondaryFont, spacing} from '#/theme/theme';
import {updateWaitlistDismissed} from '../sign-up/actions';

const SHORT_HEIGHT = 640;

/** The application is on the waitlist. The person may look around meanwhile. */
export function ApplicationWaitlistScreen() {
  const {height} = useWindowDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const dispatch = useDispatch();
  // On a short phone the buttons are seen at once only if the rest moves together.
  const room = height < SHORT_HEIGHT ? height / 2 : height;

  useEffect(() => {
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  }, []);

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[
        styles.content,
        {paddingTop: Math.max(top, 0.1 * room), paddingBottom: bottom + spacing.spacing2x},
      ]}
      style={styles.screen}
    >
      <Text accessibilityLabel="Tavu" style={styles.logo}>
        tavu
      </Text>
      <View style={{marginTop: 0.09 * room}}>
        <WaitlistIllustration height={0.22 * height} width={0.275 * height} />
      </View>
      <Text role="heading" style={[styles.title, {marginTop: 0.05 * room}]}>
        {translate('application_approval_screen_title')}
      </Text>
      <Text style={[styles.description, {marginTop: 0.05 * room}]}>
        {translate('application_approval_screen_description')}
      </Text>
      <View style={[styles.buttons, {marginTop: 0.075 * room}]}>
        <FlatButton
          color={customColors.white}
          fontWeight="bold"
          onPress={() => dispatch(updateWaitlistDismissed())}
          text={translate('application_approval_screen_cta')}
          textColor={customColors.tavuBlue}
        />
        <TextButton
          onPress={() => openAddress(settings.rejectionHelpAddress).catch(() => {})}
          text={translate('application_approval_screen_dismiss_cta')}
          textColor={customColors.white}
        />
      </View>
    </ScrollView>
  );
}

const column = {width: '80%', maxWidth: 400} as const;

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readableBlue},
  content: {flexGrow: 1, alignItems: 'center'},
  logo: {...secondaryFont.medium, fontSize: 44, lineHeight: 52, color: customColors.white},
  title: {
    ...column,
    ...secondaryFont.medium,
    fontSize: 24,
    textAlign: 'center',
    color: customColors.tavuGreen,
  },
  description: {
    ...column,
    ...fonts.regular,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.background,
  },
  buttons: {...column, gap: spacing.spacing1x},
});
