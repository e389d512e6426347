import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {rateAction} from '#/features/account/app-rating/actions';
import {getCompleteWebMarketplacePurchase} from '#/features/marketplace/actions';
import {useStatusRequest} from '#/features/onboarding/entry/useStatusRequest';
import {getApplicationStatus, getHasLocationData} from '#/features/onboarding/selectors';
import {getUnderwritingStatus} from '#/features/onboarding/sign-up/actions';
import {getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {getIsReferralsV2Offered} from '#/features/referrals/selectors';
import {attribution} from '#/platform/attribution';
import {fraudSignals} from '#/platform/fraudSignals';
import {getHomeScreenSections} from '#/session/featureActions';
import {getInStoreScreenSections, getLocationScreen} from '../actions';
import {openDeepLink} from '../deep-links/actions';
import {usePreApproved} from '../hooks';

/**
 * Runs the side effects of the home screen. Returns whether credit was granted but its amount isn't known
 * yet.
 */
export function useHomeScreenEffects(inStore: boolean): boolean {
  useSections(inStore);
  useWebMarketplacePurchase();
  useRatingPrompt();
  useUnderwritingInflectionEvent();
  useReferralProgramme();
  useDeepLinks();
  useEffect(() => fraudSignals.upload(), []);
  return useApplicationStatus();
}

/** Requests the sections of a view, unless they were already requested at sign-in or on the lock screen. */
function useSections(inStore: boolean) {
  const areRequested = useSelector(({homeScreen}: RootState) => homeScreen.areAppSectionsRequested);
  const isInStoreEmpty = useSelector(
    ({homeScreen}: RootState) => !homeScreen.inStoreSectionsStructure?.length,
  );
  const dispatch = useDispatch();
  useEffectWhen(!areRequested, () => dispatch(getHomeScreenSections(1)));
  useEffectWhen(inStore && isInStoreEmpty, () => dispatch(getInStoreScreenSections()));
}

type MarketplacePath = NonNullable<BootstrapPayload['postMarketplaceSignupPath']>;

/**
 * The paths that were already opened. The bootstrap payload still contains them when the screen mounts again.
 */
const followedPaths = new WeakSet<MarketplacePath>();

function useWebMarketplacePurchase() {
  const path = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.postMarketplaceSignupPath,
  );
  const canContinue = useSelector(
    (state: RootState) => getHasLocationData(state) || state.homeScreen.navBackFromLocationScreen,
  );
  const dispatch = useDispatch();

  useEffect(() => {
    if (path?.navigateTo && canContinue && !followedPaths.has(path)) {
      followedPaths.add(path);
      dispatch(getCompleteWebMarketplacePurchase(path.navigateTo));
    }
  }, [dispatch, canContinue, path]);
}

function useRatingPrompt() {
  const isRequested = useSelector(({bootstrap}: RootState) =>
    Boolean(bootstrap.payload?.promptForInAppReview),
  );
  const dispatch = useDispatch();
  useEffectWhen(isRequested, () => dispatch(rateAction()));
}

function useUnderwritingInflectionEvent() {
  const inflection = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.applicationState?.signupInflectionUnderwriting,
  );
  useEffectWhen(inflection, value =>
    attribution.logEvent('UNDERWRITING_INFLECTION', {value, currency: 'MXN'}).catch(console.error),
  );
}

/** Fetches the referral programme in the background, for the referrals section. */
function useReferralProgramme() {
  const isMissing = useSelector(
    (state: RootState) => getIsReferralsV2Offered(state) && !state.referral.programInfoV2,
  );
  const dispatch = useDispatch();
  useEffectWhen(isMissing, () => dispatch(getReferralsV2ProgramInfo()));
}

/** Opens the pending link, which may have arrived before the login or while the app was locked. */
function useDeepLinks() {
  const link = useSelector(({deeplinks}: RootState) => deeplinks.parameters);
  const dispatch = useDispatch();
  useEffectWhen(link, value => dispatch(openDeepLink(value)));
}

function useApplicationStatus(): boolean {
  const status = useSelector(getApplicationStatus);
  const webSignup = useSelector(({bootstrap}: RootState) => Boolean(bootstrap.payload?.webSignup));
  const hasLocationData = useSelector(getHasLocationData);
  const refreshStatus = useStatusRequest();
  const dispatch = useDispatch();

  // After a cold start with a restored session, the status of the credit application is unknown.
  useEffectWhen(status === null, () => dispatch(getUnderwritingStatus()));

  return usePreApproved(status, refreshStatus, webSignup, hasLocationData, () =>
    dispatch(getLocationScreen()),
  );
}
