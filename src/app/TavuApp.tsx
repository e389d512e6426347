import type {ComponentType} from 'react';
import {useEffect} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {LoadingView} from '#/components/messages/LoadingView';
import {ToastHost} from '#/components/messages/ToastHost';
import {WrappedLoggedOutNavigatorContainer} from '#/features/onboarding/LoggedOutNavigator';
import {ApplicationRejection} from '#/features/onboarding/screens/ApplicationRejection';
import {ApplicationWaitlistScreen} from '#/features/onboarding/screens/ApplicationWaitlistScreen';
import {afterPaint} from '#/platform/afterPaint';
import {launchScreen} from '#/platform/launchScreen';
import {watchPresses} from '#/platform/watchPresses';
import {BlockingAccountLimitScreen} from '#/session/account-limit/BlockingAccountLimitScreen';
import {ForceUpgradeScreen} from '#/session/force-upgrade/ForceUpgradeScreen';
import {SupportScreen} from '#/session/fraud/SupportScreen';
import {PinLockScreen} from '#/session/pin-lock/PinLockScreen';
import {type Gate, getGate} from './gate';
import {LoggedInSide, loadLoggedInSide, WaitlistReferralsSide} from './LoggedInSide';
import {startServices} from './services';

/** The screen of each gate, as a function, so that the screen's module is only loaded when it is needed. */
const gateScreens: Record<Exclude<Gate, 'LAUNCHING'>, () => ComponentType> = {
  LOGGING_OUT: () => LoadingView,
  FORCE_UPGRADE: () => ForceUpgradeScreen,
  ACCOUNT_LIMIT: () => BlockingAccountLimitScreen,
  SUPPORT: () => SupportScreen,
  LOGGED_OUT: () => WrappedLoggedOutNavigatorContainer,
  PIN_LOCK: () => PinLockScreen,
  WAITLIST: () => ApplicationWaitlistScreen,
  WAITLIST_REFERRALS: () => WaitlistReferralsSide,
  REJECTION: () => ApplicationRejection,
  LOGGED_IN: () => LoggedInSide,
};

const pressWatch = watchPresses();

let isStarted = false;

/**
 * Hides the launch screen, and starts the third-party services at the first call. Phones can show the running
 * app in a new window: Android after the user has changed the text size, and iOS, with a new launch screen,
 * after it has closed the window to free memory.
 */
function finishLaunch() {
  launchScreen.hide().catch(() => {});
  if (!isStarted) {
    isStarted = true;
    startServices();
  }
}

/**
 * The root component. Shows the app's screens, or the gate that currently replaces them, such as the PIN
 * lock.
 */
export function TavuApp() {
  const gate = useSelector(getGate);
  const {bottom} = useSafeAreaInsets();

  // Preload the code for logged-in users as soon as the first screen has been painted.
  useEffect(() => {
    if (gate === 'LOGGED_OUT' || gate === 'PIN_LOCK') {
      afterPaint()
        .then(loadLoggedInSide)
        .catch(() => {});
    }
  }, [gate]);

  // The launch screen stays up until the stored session has been read.
  if (gate === 'LAUNCHING') {
    return null;
  }
  const Screen = gateScreens[gate]();
  return (
    // `KeyboardAvoidingView` is needed on Android too, because the keyboard covers the app's content there.
    <KeyboardAvoidingView
      behavior="padding"
      // Subtract the bottom inset from the keyboard's height, because the screens' own padding already
      // includes it.
      keyboardVerticalOffset={-bottom}
      role="main"
      style={styles.root}
      onLayout={finishLaunch}
    >
      <View {...pressWatch} style={styles.root}>
        <ErrorBoundary key={gate}>
          <Screen />
        </ErrorBoundary>
        <ErrorBoundary isPart>
          <ToastHost />
        </ErrorBoundary>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
