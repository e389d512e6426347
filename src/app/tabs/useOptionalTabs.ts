import {useEffect} from 'react';
import {useSelector} from 'react-redux';
import {takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {plainStorage} from '#/platform/plainStorage';
import {logOutRequestCompleted} from '#/session/auth/actions';

interface OptionalTabs {
  hasMarketplace: boolean;
  hasCard: boolean;
}

const KEY = 'optionalTabs';

const NONE: OptionalTabs = {hasMarketplace: false, hasCard: false};

let cachedTabs = NONE;

// Read when the app starts, so that the tabs are known before the first render.
plainStorage
  .getItem(KEY)
  .then(text => {
    cachedTabs = text ? JSON.parse(text) : cachedTabs;
  })
  .catch(() => {});

export const hasCachedTabs = () => cachedTabs !== NONE;

/** Deletes the cached tabs, because the next user may have others. */
export function* deleteCachedTabsAtLogout() {
  yield* takeEvery(logOutRequestCompleted, () => {
    cachedTabs = NONE;
    return plainStorage.removeItem(KEY).catch(() => {});
  });
}

/**
 * Returns which tabs the user has besides the fixed ones. Until the bootstrap payload arrives, these are the
 * tabs of the previous start.
 */
export function useOptionalTabs(): OptionalTabs {
  const payload = useSelector(({bootstrap}: RootState) => bootstrap.payload);
  const hasMarketplace = payload ? Boolean(payload.showMarketplaceTab) : cachedTabs.hasMarketplace;
  const hasCard = payload ? Boolean(payload.showUseEverywhereTab) : cachedTabs.hasCard;
  useEffect(() => {
    cachedTabs = {hasMarketplace, hasCard};
    plainStorage.setItem(KEY, JSON.stringify(cachedTabs)).catch(() => {});
  }, [hasMarketplace, hasCard]);
  return {hasMarketplace, hasCard};
}
