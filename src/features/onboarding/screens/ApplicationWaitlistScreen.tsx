import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {TextButton} from '#/components/buttons/TextButton';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {statusBar} from '#/platform/statusBar';
import {WaitlistIllustration} from '#/svg/illustrations/WaitlistIllustration';
import {customColors, spacing} from '#/theme/theme';
import {Logo} from '../components/Logo';
import {updateWaitlistDismissed} from '../sign-up/actions';

/** The application is on the waitlist. The person may look around meanwhile. */
export function ApplicationWaitlistScreen() {
  const {height} = useWindowDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const dispatch = useDispatch();

  useEffect(() => {
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  }, []);

  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom + spacing.gutter}]}>
      <ScrollView bounces={false} contentContainerStyle={styles.message}>
        <Logo />
        <WaitlistIllustration height={0.22 * height} width={0.275 * height} />
        <ScreenTitle style={styles.title}>
          {translate('application_approval_screen_title')}
        </ScreenTitle>
        <Text style={styles.description}>
          {translate('application_approval_screen_description')}
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <RoundedButton
          onPress={() => dispatch(updateWaitlistDismissed())}
          text={translate('application_approval_screen_cta')}
        />
        <TextButton
          onPress={() => openAddress(settings.rejectionHelpAddress).catch(() => {})}
          text={translate('application_approval_screen_dismiss_cta')}
          textColor={customColors.white}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readableBlue},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing4x,
    padding: spacing.gutter,
  },
  title: {...textStyles.figure, textAlign: 'center', color: customColors.tavuGreen},
  description: {
    ...textStyles.label,
    maxWidth: 400,
    textAlign: 'center',
    color: customColors.white,
  },
  buttons: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: spacing.spacing1x,
    paddingTop: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
  },
});
