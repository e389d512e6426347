import {type ComponentType, useEffect, useState} from 'react';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import {translate} from '#/localisation/i18n';

let Loaded: ComponentType | undefined;

/** In a browser the signed-in side has a script of its own, so that the first screen needn't wait for it. */
export async function loadLoggedInSide() {
  const {WrappedLoggedInNavigatorContainer} = await import('./LoggedInNavigator');
  Loaded = WrappedLoggedInNavigatorContainer;
}

/** The script is loaded while the PIN is typed, so there is rarely anything to wait for. */
export function LoggedInSide() {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [Side, setSide] = useState(() => Loaded);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    if (!Loaded) {
      setHasFailed(false);
      loadLoggedInSide().then(
        () => setSide(() => Loaded),
        () => setHasFailed(true),
      );
    }
  }, [attempt]);

  if (Side) {
    return <Side />;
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
