import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {FlatButtonOnAccent} from '#/components/buttons/FlatButtonOnAccent';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {useLightStatusBar} from '#/components/headers/useLightStatusBar';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {readableBlue} from '#/components/text/readableColor';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {resetIcon} from '#/platform/launcherIcon';
import {isSigningIn} from '#/session/signed-out/actions';
import {spacing} from '#/theme/theme';
import {ClaimCarousel} from '../components/ClaimCarousel';
import {Logo} from '../components/Logo';
import {StartTerms} from '../components/StartTerms';
import {getInstalledApps} from '../sign-up/actions';
import {identifyInstallation} from '../sign-up/identifyInstallation';

/** The first screen for users who aren't signed in. */
export function StartScreen() {
  const {top, bottom} = useSafeAreaInsets();
  const dispatch = useDispatch();
  useLightStatusBar();

  useEffect(() => {
    identifyInstallation(dispatch).catch(reportError);
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_START_SCREEN'}));
    dispatch(getInstalledApps());
    if (devicePlatformIs('android')) {
      resetIcon().catch(reportError);
    }
  }, [dispatch]);

  const signUp = () => {
    dispatch(isSigningIn(false));
    dispatch(emitAnalyticEventAction({name: 'SPLASH_SIGNUP'}));
    navigate({routeName: 'PhoneAndEmailEntry'});
  };

  const signIn = () => {
    dispatch(isSigningIn(true));
    dispatch(emitAnalyticEventAction({name: 'SPLASH_SIGNIN'}));
    navigate({routeName: 'PhoneEntry'});
  };

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[
        styles.content,
        {paddingTop: top + spacing.spacing5x, paddingBottom: bottom},
      ]}
      style={styles.screen}
    >
      <View style={[styles.glow, styles.upperGlow]} />
      <View style={[styles.glow, styles.lowerGlow]} />
      <Logo isTitle />
      <ClaimCarousel />
      <ScreenFooter style={styles.ways}>
        <RoundedButton onPress={signUp} text={translate('onboarding_create_account')} />
        <FlatButtonOnAccent onPress={signIn} text={translate('onboarding_signin')} />
        <StartTerms />
      </ScreenFooter>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readableBlue},
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  glow: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.06)'},
  upperGlow: {width: 420, height: 420, top: -170, right: -190},
  lowerGlow: {width: 300, height: 300, bottom: -60, left: -170},
  ways: {
    width: '100%',
    maxWidth: 480,
    gap: spacing.spacingOneAndHalfx,
    paddingTop: 0,
  },
});
