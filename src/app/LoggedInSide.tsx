import {useEffect, useState} from 'react';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import {translate} from '#/localisation/i18n';
import {startSignedInSagas} from './store';

type SignedInModules = typeof import('./signedInSide');
type NavigatorName = Exclude<keyof SignedInModules, 'signedInSagas'>;

let loaded: SignedInModules | undefined;

/** In a browser the signed-in side has a script of its own, so that the first screen needn't wait for it. */
export async function loadLoggedInSide() {
  loaded = await import('./signedInSide');
  startSignedInSagas(loaded.signedInSagas);
}

/** The script is loaded while the PIN is typed, so there is rarely anything to wait for. */
function SignedInSide({name}: {name: NavigatorName}) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [navigators, setNavigators] = useState(loaded);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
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

export const LoggedInSide = () => <SignedInSide name="WrappedLoggedInNavigatorContainer" />;

export const WaitlistReferralsSide = () => (
  <SignedInSide name="WaitlistReferralsStackNavigatorContainer" />
);
