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

let lastTime = NONE;

// This is read as the app starts, before there are tabs.
plainStorage
  .getItem(KEY)
  .then(text => {
    lastTime = text ? JSON.parse(text) : lastTime;
  })
  .catch(() => {});

export const areTabsKnown = () => lastTime !== NONE;

/** The next person may have others. */
export function* forgetTabsAtLogout() {
  yield* takeEvery(logOutRequestCompleted, () => {
    lastTime = NONE;
    return plainStorage.removeItem(KEY).catch(() => {});
  });
}

/** The tabs that not everybody has. Until the back end tells, they are those of last time. */
export function useOptionalTabs(): OptionalTabs {
  const payload = useSelector(({bootstrap}: RootState) => bootstrap.payload);
  const hasMarketplace = payload ? Boolean(payload.showMarketplaceTab) : lastTime.hasMarketplace;
  const hasCard = payload ? Boolean(payload.showUseEverywhereTab) : lastTime.hasCard;
  useEffect(() => {
    lastTime = {hasMarketplace, hasCard};
    plainStorage.setItem(KEY, JSON.stringify(lastTime)).catch(() => {});
  }, [hasMarketplace, hasCard]);
  return {hasMarketplace, hasCard};
}
