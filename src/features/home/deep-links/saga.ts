import {ApiError} from '#/api/errors';
import {dismissInAppNotification, getProductGroup} from '#/api/home';
import {apiSaga, executeSaga, reportUnlessApiError, requireAnswer} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {AnalyticsEvents} from '#/core/analyticsEvents';
import {all, call, put, select, takeEvery, takeLatest} from '#/core/effects';
import {getCurrentScreen, navigateByName, waitForNavigator} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showErrorToast} from '#/core/toasts';
import {whileTouching} from '#/core/upToDate';
import {whileMarked} from '#/core/whileMarked';
import {emitMerchantAnalyticEvent} from '#/features/in-store/entry/emitMerchantAnalyticEvent';
import {openProduct} from '#/features/in-store/entry/openProduct';
import {bootstrap} from '#/session/bootstrap/saga';
import {refusePayNow} from '../components/refusePayNow';
import {openCard} from '../components/sections/openCard';
import {fetchIndividualHomeSectionSaga} from '../saga';
import {getSection} from '../selectors';
import * as actions from './actions';

/** The payload decides which tabs there are. */
function* waitForTabs() {
  yield* call(waitForNavigator);
  if (!(yield* select(({bootstrap}: RootState) => bootstrap.payload))) {
    yield* call(bootstrap);
  }
}

const getLink = ({deeplinks}: RootState) => deeplinks.parameters;

/** Opens a link's place, which is then forgotten, whatever came of it. */
function* openOnce(open: () => Generator, eventParams?: AnalyticsEvents['DEEP_LINK_FAILING']) {
  const link = yield* select(getLink);
  yield* call(whileMarked, actions.setIsAwaitingNetworkRequest, function* () {
    try {
      yield* call(waitForTabs);
      yield* call(executeSaga, open, function* (error: unknown) {
        if (eventParams && !(error instanceof ApiError)) {
          yield* put(emitAnalyticEventAction({name: 'DEEP_LINK_FAILING', params: eventParams}));
        }
      });
    } finally {
      // A newer link still has to be opened.
      if ((yield* select(getLink)) === link) {
        yield* put(actions.setDeepLinkParameters(null));
      }
    }
  });
}

interface Destination {
  routeName: string;
  params?: object;
  prepare?: () => Generator;
}

/** The names that links use for screens, where they aren't those of the routes. */
const destinations: Record<string, Destination> = {
  MakePaymentScreen: {routeName: 'MakePaymentSingleOption'},
  ReferralScreen: {routeName: 'ContactPermissions', prepare: bootstrap},
  LateFeeProtection: {routeName: 'LateFeeProtection'},
  Account: {routeName: 'Account'},
  UseEverywhere: {routeName: 'UseEverywhere'},
  MarketplaceHomeScreenV2: {routeName: 'MarketplaceHomeScreenV2'},
  VipPlus: {routeName: 'VipPlusSubscribe', prepare: bootstrap},
  BillPayHub: {routeName: 'BillPayHub'},
  LoanRefinancingPaymentOptions: {routeName: 'LoanRefinancingPaymentOptions'},
  IDVerification: {
    routeName: 'InterventionEntry',
    params: {screen: 'INEVerifyIntervention'},
    prepare: bootstrap,
  },
};

const getDestination = ({extraParams, screenName}: actions.ScreenLink): Destination =>
  Object.hasOwn(destinations, screenName)
    ? (destinations[screenName] as Destination)
    : {
        routeName: screenName || 'Home',
        params: {deepLinkParams: extraParams},
        prepare: bootstrap,
      };

function* navigateToDeepLinkScreen({payload}: ReturnType<typeof actions.goToDeeplinkScreen>) {
  const {params, prepare, routeName} = getDestination(payload);
  // Links of the marketplace name a product or a category, which may differ from the one on screen.
  const {category, handle} = payload.extraParams;
  yield* openOnce(
    function* () {
      if (prepare) {
        yield* call(prepare);
      }
      // If the screen is already open, leave it as it is.
      if (handle || category || getCurrentScreen()?.name !== routeName) {
        navigateByName(routeName, params);
      }
    },
    {screenName: payload.screenName},
  );
}

/** A section of products has no screen of its own: its link leads home. */
function* navigateToDeepLinkSection({
  payload: number,
}: ReturnType<typeof actions.goToDeeplinkSection>) {
  yield* openOnce(
    function* () {
      yield* call(executeSaga, () => fetchIndividualHomeSectionSaga(number));
      const held = yield* select(getSection, number);
      const [entry] = held?.section.topLevelCategories ?? [];
      if (held && entry) {
        openCard(entry, held.section);
      }
    },
    {screenNumber: number},
  );
}

function* fetchDeepLinkProductGroup({
  payload: {productGroupUuid, productUrl},
}: ReturnType<typeof actions.goToDeeplinkProductGroup>) {
  yield* openOnce(function* () {
    const group = yield* requireAnswer(getProductGroup, productGroupUuid);
    if (group.disabled) {
      showErrorToast({title: refusePayNow(group.title).toastMessage.message});
      return;
    }
    yield* call(openProduct, group, {productUrl});
    if (group.ott) {
      yield* emitMerchantAnalyticEvent('GET_OTT_DEEP_LINK');
    }
  });
}

/** The user has closed the notice, so they needn't know if telling the back end fails. */
function* dismissNotification({
  payload: notificationUuid,
}: ReturnType<typeof actions.dismissInAppNotificaiton>) {
  try {
    yield* whileTouching(['bootstrap'], () => apiSaga(dismissInAppNotification, notificationUuid));
  } catch (error) {
    reportUnlessApiError(error);
    yield* put(
      emitAnalyticEventAction({name: 'DISMISS_NOTIFICATION_ERROR', params: {notificationUuid}}),
    );
  }
}

function* openDeepLink({payload: link}: ReturnType<typeof actions.openDeepLink>) {
  if ('productGroupUuid' in link) {
    yield* put(actions.goToDeeplinkProductGroup(link));
  } else if ('screenName' in link) {
    yield* put(actions.goToDeeplinkScreen(link));
  } else if ('sectionNumber' in link) {
    yield* put(actions.goToDeeplinkSection(link.sectionNumber));
  } else {
    // All categories are on the marketplace's first screen.
    const screenName = 'MarketplaceHomeScreenV2';
    yield* put(actions.goToDeeplinkScreen({screenName, extraParams: {}}));
  }
}

type Place =
  | ReturnType<typeof actions.goToDeeplinkScreen>
  | ReturnType<typeof actions.goToDeeplinkProductGroup>
  | ReturnType<typeof actions.goToDeeplinkSection>;

function* openPlace(place: Place) {
  if (actions.goToDeeplinkScreen.match(place)) {
    yield* call(navigateToDeepLinkScreen, place);
  } else if (actions.goToDeeplinkProductGroup.match(place)) {
    yield* call(fetchDeepLinkProductGroup, place);
  } else {
    yield* call(navigateToDeepLinkSection, place);
  }
}

/** Opens what the links lead to. The newest one counts. */
export function* deepLinkSaga() {
  yield* all([
    takeEvery(actions.openDeepLink, openDeepLink),
    takeLatest(
      [actions.goToDeeplinkScreen, actions.goToDeeplinkProductGroup, actions.goToDeeplinkSection],
      openPlace,
    ),
    takeEvery(actions.dismissInAppNotificaiton, dismissNotification),
  ]);
}
