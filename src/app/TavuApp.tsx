import type {ComponentType} from 'react';
import {useCallback, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {launchScreen} from '#/platform/launchScreen';
import {type Gate, getGate} from './gate';
import {ToastHost} from './notifications/ToastHost';
import {UnexpectedErrorScreen} from './UnexpectedErrorScreen';

/** Each is loaded when it is first shown. */
const screens: Record<Exclude<Gate, 'LAUNCHING'>, () => ComponentType> = {
  LOGGING_OUT: () => require('#/components/messages/LoadingView').LoadingView,
  FORCE_UPGRADE: () => require('#/session/force-upgrade/ForceUpgradeScreen').ForceUpgradeScreen,
  ACCOUNT_LIMIT: () =>
    require('#/session/account-limit/BlockingAccountLimitScreen').BlockingAccountLimitScreen,
  SUPPORT: () => require('#/session/fraud/SupportScreen').SupportScreen,
  LOGGED_OUT: () =>
    require('#/features/onboarding/LoggedOutNavigator').WrappedLoggedOutNavigatorContainer,
  PIN_LOCK: () => require('#/session/pin-lock/PinLockScreen').PinLockScreen,
  WAITLIST: () =>
    require('#/features/onboarding/screens/ApplicationWaitlistScreen').ApplicationWaitlistScreen,
  REJECTION: () =>
    require('#/features/onboarding/screens/ApplicationRejection').ApplicationRejection,
  LOGGED_IN: () => require('./LoggedInNavigator').WrappedLoggedInNavigatorContainer,
};

/** Chooses, on every change of the store, what fills the screen. */
export function TavuApp() {
  const gate = useSelector(getGate);
  const isReady = useRef(false);

  const onLayout = useCallback(() => {
    if (!isReady.current) {
      isReady.current = true;
      launchScreen.hide().catch(() => {});
      require('./services').startServices();
    }
  }, []);

  // The launch screen stays up until the stored session has been read.
  if (gate === 'LAUNCHING') {
    return null;
  }
  const Screen = screens[gate]();
  return (
    <View style={styles.root} onLayout={onLayout}>
      <UnexpectedErrorScreen key={gate}>
        <Screen />
      </UnexpectedErrorScreen>
      <ToastHost />
    </View>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
