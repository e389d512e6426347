import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';
import {statusBar} from '#/platform/statusBar';
import {customColors, fonts, secondaryFont, spacing} from '#/theme/theme';
import {ClaimCarousel} from '../components/ClaimCarousel';
import {StartTerms} from '../components/StartTerms';
import {getInstalledApps, isSigningIn} from '../sign-up/actions';
import {identifyInstallation} from '../sign-up/identifyInstallation';

/** The first screen that a person sees. */
export function StartScreen() {
  const {top, bottom} = useSafeAreaInsets();
  const dispatch = useDispatch();

  useEffect(() => {
    identifyInstallation(dispatch).catch(reportError);
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_START_SCREEN'}));
    dispatch(getInstalledApps());
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      statusBar.setContent('light');
      return () => statusBar.setContent('dark');
    }, []),
  );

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
        {paddingTop: top + spacing.spacing1x, paddingBottom: bottom + spacing.spacing2x},
      ]}
      style={styles.screen}
    >
      <View style={[styles.glow, styles.upperGlow]} />
      <View style={[styles.glow, styles.lowerGlow]} />
      <View style={styles.wideSpace} />
      <Text accessibilityLabel="Tavu" style={styles.logo}>
        tavu
      </Text>
      <View style={styles.wideSpace} />
      <ClaimCarousel />
      <View style={styles.wideSpace} />
      <MultiplatformPressable
        displayAndroidAsIOS
        onPress={signUp}
        style={[styles.button, styles.signUp]}
      >
        <Text style={[styles.buttonText, styles.signUpText]}>
          {translate('onboarding_create_account')}
        </Text>
      </MultiplatformPressable>
      <MultiplatformPressable displayAndroidAsIOS onPress={signIn} style={styles.button}>
        <Text style={styles.buttonText}>{translate('onboarding_signin')}</Text>
      </MultiplatformPressable>
      <StartTerms />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: customColors.tavuBlue},
  content: {flexGrow: 1, alignItems: 'center', overflow: 'hidden'},
  glow: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.06)'},
  upperGlow: {width: 420, height: 420, top: -170, right: -190},
  lowerGlow: {width: 300, height: 300, bottom: -60, left: -170},
  // What the height leaves over is spread over these spaces.
  wideSpace: {flexGrow: 1, minHeight: spacing.spacing1x},
  logo: {...secondaryFont.medium, fontSize: 44, lineHeight: 52, color: customColors.white},
  button: {
    width: '85%',
    maxWidth: 400,
    minHeight: spacing.spacing8x,
    marginBottom: spacing.spacing2x,
    paddingHorizontal: spacing.spacing2x,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: spacing.spacing4x,
    borderColor: customColors.white,
  },
  signUp: {backgroundColor: customColors.white},
  buttonText: {...fonts.medium, fontSize: 14, color: customColors.white},
  signUpText: {color: readableBlue},
});
