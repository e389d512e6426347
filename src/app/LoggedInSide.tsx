import {type ComponentType, useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import type {RootState} from '#/core/state';
import {HomePlaceholder} from '#/features/home/components/HomePlaceholder';
import {translate} from '#/localisation/i18n';
import {startSignedInSagas} from './store';
import {hasCachedTabs} from './tabs/useOptionalTabs';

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

const isFirstSectionLoaded = ({homeScreen: {appSections, appSectionsStructure}}: RootState) => {
  const first = appSectionsStructure?.[0];
  return first
    ? appSections.some(({number}) => number === first.number)
    : appSectionsStructure !== null;
};

/** Returns how long the first render may wait for the home screen's data. */
function getMaxWaitMs(state: RootState): number {
  const {isLoading, payload} = state.bootstrap;
  if (payload) {
    return isFirstSectionLoaded(state) ? 0 : 200;
  }
  // Without cached tabs, wait longer for the bootstrap payload, because it determines which tabs the user
  // has.
  return isLoading && !hasCachedTabs() ? 5000 : 200;
}

/**
 * Delays the first render until the home screen has data, because rendering placeholders first would delay
 * the content on slow phones.
 */
function useShouldRender(): boolean {
  const maxWaitMs = useSelector(getMaxWaitMs);
  const [shouldRender, setShouldRender] = useState(maxWaitMs === 0);
  if (maxWaitMs === 0 && !shouldRender) {
    // Never set `shouldRender` back to false: if the home screen's data is cleared later, the current screen
    // must stay mounted.
    setShouldRender(true);
  }
  useEffect(() => {
    const timer = setTimeout(() => setShouldRender(true), maxWaitMs);
    return () => clearTimeout(timer);
  }, [maxWaitMs]);
  return shouldRender;
}

/**
 * Renders a navigator from the script for logged-in users. That script usually loads while the user enters
 * their PIN.
 */
function LazyNavigator({name, Placeholder}: {name: NavigatorName; Placeholder: ComponentType}) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [navigators, setNavigators] = useState(loaded);
  const shouldRender = useShouldRender();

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

  if (navigators && shouldRender) {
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
    <Placeholder />
  );
}

export const LoggedInSide = () => (
  <LazyNavigator name="WrappedLoggedInNavigatorContainer" Placeholder={HomePlaceholder} />
);

export const WaitlistReferralsSide = () => (
  <LazyNavigator name="WaitlistReferralsStackNavigatorContainer" Placeholder={LoadingView} />
);
