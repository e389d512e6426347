import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import type {RootState} from '#/core/state';
import {getCompleteWebMarketplacePurchase} from '#/features/marketplace/actions';
import {getUnderwritingStatus} from '#/features/onboarding/sign-up/actions';
import {attribution} from '#/platform/attribution';
import {fraudSignals} from '#/platform/fraudSignals';
import {bootstrap} from '#/session/bootstrap/actions';
import {getHomeScreenSections} from '#/session/handover';
import {getInStoreScreenSections, getLocationScreen} from '../actions';
import {usePreApproved} from '../hooks';
import {getApplicationStatus, getHasLocationData} from '../selectors';

type MarketplacePath = NonNullable<BootstrapPayload['postMarketplaceSignupPath']>;

/** The paths that have been gone. The screen may be opened anew while the payload holds one. */
const gonePaths = new WeakSet<MarketplacePath>();

function useWebMarketplacePurchase() {
  const path = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.postMarketplaceSignupPath,
  );
  const mayGoOn = useSelector(
    (state: RootState) => getHasLocationData(state) || state.homeScreen.navBackFromLocationScreen,
  );
  const dispatch = useDispatch();

  useEffect(() => {
    if (path?.navigateTo && mayGoOn && !gonePaths.has(path)) {
      gonePaths.add(path);
      dispatch(getCompleteWebMarketplacePurchase(path.navigateTo));
    }
  }, [dispatch, mayGoOn, path]);
}

/** Asks for a view's sections whenever there are none. */
function useSections(inStore: boolean) {
  const isOnlineEmpty = useSelector(
    ({homeScreen}: RootState) => !homeScreen.appSectionsStructure?.length,
  );
  const isInStoreEmpty = useSelector(
    ({homeScreen}: RootState) => !homeScreen.inStoreSectionsStructure?.length,
  );
  const dispatch = useDispatch();

  useEffect(() => {
    if (isOnlineEmpty) {
      dispatch(getHomeScreenSections(1));
    }
  }, [dispatch, isOnlineEmpty]);

  useEffect(() => {
    if (inStore && isInStoreEmpty) {
      dispatch(getInStoreScreenSections());
    }
  }, [dispatch, inStore, isInStoreEmpty]);
}

/** What the screen does beside being looked at. Tells whether the person is approved in advance. */
export function useHomeScreenErrands(inStore: boolean): boolean {
  const status = useSelector(getApplicationStatus);
  const webSignup = useSelector(({bootstrap}: RootState) => Boolean(bootstrap.payload?.webSignup));
  const hasLocationData = useSelector(getHasLocationData);
  const inflection = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.applicationState?.signupInflectionUnderwriting,
  );
  const dispatch = useDispatch();

  function refreshStatus() {
    dispatch(getUnderwritingStatus());
    dispatch(bootstrap());
  }

  useSections(inStore);
  useWebMarketplacePurchase();

  const isStatusUnknown = status === null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once each time it gets unknown
  useEffect(() => {
    if (isStatusUnknown) {
      refreshStatus();
    }
  }, [isStatusUnknown]);

  useEffect(() => fraudSignals.upload(), []);

  useEffect(() => {
    if (inflection) {
      attribution
        .logEvent('UNDERWRITING_INFLECTION', {value: inflection, currency: 'MXN'})
        .catch(console.error);
    }
  }, [inflection]);

  return usePreApproved(status, refreshStatus, webSignup, hasLocationData, () =>
    dispatch(getLocationScreen()),
  );
}
