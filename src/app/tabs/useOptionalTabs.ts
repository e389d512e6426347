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

const STORAGE_KEY = 'optionalTabs';

const NO_TABS: OptionalTabs = {hasMarketplace: false, hasCard: false};

let cachedTabs = NO_TABS;

// Read the cached tabs when the app starts, so that they are known before the first render.
plainStorage
  .getItem(STORAGE_KEY)
  .then(text => {
    cachedTabs = text ? JSON.parse(text) : cachedTabs;
  })
  .catch(() => {});

export const hasCachedTabs = () => cachedTabs !== NO_TABS;

/** Deletes the cached tabs at logout, because the next user may have other tabs. */
export function* deleteCachedTabsAtLogout() {
  yield* takeEvery(logOutRequestCompleted, () => {
    cachedTabs = NO_TABS;
    return plainStorage.removeItem(STORAGE_KEY).catch(() => {});
  });
}

/**
 * Returns which of the optional tabs the user has. Until the bootstrap payload arrives, the result is the
 * same as at the previous start.
 */
export function useOptionalTabs(): OptionalTabs {
  const payload = useSelector(({bootstrap}: RootState) => bootstrap.payload);
  const hasMarketplace = payload ? Boolean(payload.showMarketplaceTab) : cachedTabs.hasMarketplace;
  const hasCard = payload ? Boolean(payload.showUseEverywhereTab) : cachedTabs.hasCard;
  useEffect(() => {
    cachedTabs = {hasMarketplace, hasCard};
    plainStorage.setItem(STORAGE_KEY, JSON.stringify(cachedTabs)).catch(() => {});
  }, [hasMarketplace, hasCard]);
  return {hasMarketplace, hasCard};
}
