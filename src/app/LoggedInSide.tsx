import {type ComponentType, useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import type {RootState} from '#/core/state';
import {HomePlaceholder} from '#/features/home/components/HomePlaceholder';
import {translate} from '#/localisation/i18n';
import {startSignedInSagas} from './store';
import {areTabsKnown} from './tabs/useOptionalTabs';

type SignedInModules = typeof import('./signedInSide');
type NavigatorName = Exclude<keyof SignedInModules, 'signedInSagas'>;

let loaded: SignedInModules | undefined;

/** In a browser the signed-in side has a script of its own, so that the first screen needn't wait for it. */
export async function loadLoggedInSide() {
  loaded = await import('./signedInSide');
  startSignedInSagas(loaded.signedInSagas);
}

const isFirstSectionHeld = ({homeScreen: {appSections, appSectionsStructure}}: RootState) => {
  const first = appSectionsStructure?.[0];
  return first
    ? appSections.some(({number}) => number === first.number)
    : appSectionsStructure !== null;
};

/** How long the screens wait for what home shows first. A slow network must not hold them up. */
function getLongestWaitMs(state: RootState): number {
  const {isLoading, payload} = state.bootstrap;
  if (payload) {
    return isFirstSectionHeld(state) ? 0 : 200;
  }
  // It decides which tabs there are.
  return isLoading && !areTabsKnown() ? 5000 : 200;
}

/**
 * Drawing home keeps a slow phone busy for longer than the back end takes to answer. So it begins once
 * there is something to show: placeholders would be drawn only to be replaced at once.
 */
function useMayDraw(): boolean {
  const longestWait = useSelector(getLongestWaitMs);
  const [mayDraw, setMayDraw] = useState(longestWait === 0);
  if (longestWait === 0 && !mayDraw) {
    // It stays so: who has gone on from home keeps their screen, whatever home lacks later.
    setMayDraw(true);
  }
  useEffect(() => {
    const timer = setTimeout(() => setMayDraw(true), longestWait);
    return () => clearTimeout(timer);
  }, [longestWait]);
  return mayDraw;
}

/** The script is loaded while the PIN is typed, so there is rarely anything to wait for. */
function SignedInSide({name, Placeholder}: {name: NavigatorName; Placeholder: ComponentType}) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [navigators, setNavigators] = useState(loaded);
  const mayDraw = useMayDraw();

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

  if (navigators && mayDraw) {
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
  <SignedInSide name="WrappedLoggedInNavigatorContainer" Placeholder={HomePlaceholder} />
);

export const WaitlistReferralsSide = () => (
  <SignedInSide name="WaitlistReferralsStackNavigatorContainer" Placeholder={LoadingView} />
);
