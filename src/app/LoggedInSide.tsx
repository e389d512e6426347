import {useEffect, useState} from 'react';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import {translate} from '#/localisation/i18n';
import {startSignedInSagas} from './store';

type SignedInModules = typeof import('./signedInSide');
type NavigatorName = Exclude<keyof SignedInModules, 'signedInSagas'>;

let loaded: SignedInModules | undefined;

/**
 * In a browser, the code for logged-in users is a separate script, so that the first screen appears sooner.
 */
export async function loadLoggedInSide() {
  loaded = await import('./signedInSide');
  startSignedInSagas(loaded.signedInSagas);
}

/**
 * Renders a navigator from the script for logged-in users. That script usually loads while the user enters
 * their PIN.
 */
function LazyNavigator({name}: {name: NavigatorName}) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [navigators, setNavigators] = useState(loaded);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads the script again
  useEffect(() => {
    if (!loaded) {
      setHasFailed(false);
      loadLoggedInSide().then(
        () => setNavigators(loaded),
        () => setHasFailed(true),
      );
    }
  }, [attempt]);

  if (navigators) {
    const Navigator = navigators[name];
    return <Navigator />;
  }
  return hasFailed ? (
    <ErrorScreen
      canRetry
      errorMessage={translate('ui_network_error')}
      onRetry={() => setAttempt(attempt + 1)}
    />
  ) : (
    <LoadingView />
  );
}

export const LoggedInSide = () => <LazyNavigator name="WrappedLoggedInNavigatorContainer" />;

export const WaitlistReferralsSide = () => (
  <LazyNavigator name="WaitlistReferralsStackNavigatorContainer" />
);
