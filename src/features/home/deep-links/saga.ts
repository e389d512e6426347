import {ApiError} from '#/api/errors';
import {dismissInAppNotification, getProductGroup} from '#/api/home';
import {
  apiSaga,
  executeSaga,
  handleApiError,
  reportUnlessApiError,
  requireResponse,
} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {AnalyticsEvents} from '#/core/analyticsEvents';
import {all, call, put, type SagaGenerator, select, takeEvery, takeLatest} from '#/core/effects';
import {navigateByName, waitForNavigator} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {emitMerchantAnalyticEvent} from '#/features/in-store/entry/emitMerchantAnalyticEvent';
import {openProduct} from '#/features/in-store/entry/openProduct';
import {bootstrap} from '#/session/bootstrap/saga';
import {openCard} from '../components/sections/openCard';
import {fetchIndividualHomeSectionSaga} from '../saga';
import {getSection} from '../selectors';
import * as actions from './actions';

const getPendingLink = ({deeplinks}: RootState) => deeplinks.parameters;

const getHasPayload = ({bootstrap}: RootState) => bootstrap.payload !== null;

interface LinkOpening<Data> {
  /**
   * Whether to refetch the bootstrap payload before opening the link, because the link's screen depends on
   * it.
   */
  needsFreshPayload?: boolean;
  /** Fetches the data that `open` needs. If this returns undefined, nothing is opened. */
  fetch?: () => SagaGenerator<Data | undefined>;
  open: (data: Data) => unknown;
  eventParams?: AnalyticsEvents['DEEP_LINK_FAILING'];
}

/** Opens the pending link, and removes it from the store even if opening it fails. */
function* openPendingLink<Data>({needsFreshPayload, fetch, open, eventParams}: LinkOpening<Data>) {
  const link = yield* select(getPendingLink);
  let data: Data | undefined;
  try {
    yield* call(withLoadingFlag, actions.setIsAwaitingNetworkRequest, function* () {
      try {
        yield* call(waitForNavigator);
        // Fetch the bootstrap payload first, because it determines which tabs exist.
        if (needsFreshPayload || !(yield* select(getHasPayload))) {
          yield* call(bootstrap);
        }
        data = fetch && (yield* call(fetch));
      } finally {
        // Keep a newer link, which still has to be opened.
        if ((yield* select(getPendingLink)) === link) {
          yield* put(actions.setDeepLinkParameters(null));
        }
      }
    });
    if (!fetch || data) {
      yield* call(open, data as Data);
    }
  } catch (error) {
    if (eventParams && !(error instanceof ApiError)) {
      yield* put(emitAnalyticEventAction({name: 'DEEP_LINK_FAILING', params: eventParams}));
    }
    handleApiError(error);
  }
}

interface Destination {
  routeName: string;
  params?: object;
  needsFreshPayload?: boolean;
}

/**
 * The destinations of links, by the screen names in the links. Any other screen name is used as the name of a
 * route.
 */
const destinations: Record<string, Destination> = {
  MakePaymentScreen: {routeName: 'MakePaymentSingleOption'},
  ReferralScreen: {routeName: 'ContactPermissions', needsFreshPayload: true},
  LateFeeProtection: {routeName: 'LateFeeProtection'},
  Account: {routeName: 'Account'},
  UseEverywhere: {routeName: 'UseEverywhere'},
  MarketplaceHomeScreenV2: {routeName: 'MarketplaceHomeScreenV2'},
  VipPlus: {routeName: 'VipPlusSubscribe', needsFreshPayload: true},
  BillPayHub: {routeName: 'BillPayHub'},
  LoanRefinancingPaymentOptions: {routeName: 'LoanRefinancingPaymentOptions'},
  IDVerification: {
    routeName: 'InterventionEntry',
    params: {screen: 'INEVerifyIntervention'},
    needsFreshPayload: true,
  },
};

const getDestination = ({extraParams, screenName}: actions.ScreenLink): Destination =>
  Object.hasOwn(destinations, screenName)
    ? (destinations[screenName] as Destination)
    : {
        routeName: screenName || 'Home',
        params: {deepLinkParams: extraParams},
        needsFreshPayload: true,
      };

function* navigateToDeepLinkScreen({payload}: ReturnType<typeof actions.goToDeeplinkScreen>) {
  const {needsFreshPayload, params, routeName} = getDestination(payload);
  yield* openPendingLink({
    needsFreshPayload,
    open: () => navigateByName(routeName, params),
    eventParams: {screenName: payload.screenName},
  });
}

/**
 * Opens the first category of the section that a link names. Sections that contain products have no category,
 * so nothing is opened.
 */
function* navigateToDeepLinkSection({
  payload: number,
}: ReturnType<typeof actions.goToDeeplinkSection>) {
  yield* openPendingLink({
    *fetch() {
      yield* call(executeSaga, () => fetchIndividualHomeSectionSaga(number));
      const section = (yield* select(getSection, number))?.section;
      const entry = section?.topLevelCategories?.[0];
      return entry && {entry, section};
    },
    open: ({entry, section}) => openCard(entry, section),
    eventParams: {screenNumber: number},
  });
}

function* fetchDeepLinkProductGroup({
  payload: {productGroupUuid, productUrl},
}: ReturnType<typeof actions.goToDeeplinkProductGroup>) {
  yield* openPendingLink({
    fetch: () => requireResponse(getProductGroup, productGroupUuid),
    *open(group) {
      yield* call(openProduct, group, productUrl);
      if (group.ott) {
        yield* emitMerchantAnalyticEvent('GET_OTT_DEEP_LINK');
      }
    },
  });
}

/**
 * Marks a notification as closed in the back end. Errors aren't shown, because the user has already closed
 * it.
 */
function* dismissNotification({
  payload: notificationUuid,
}: ReturnType<typeof actions.dismissInAppNotificaiton>) {
  try {
    yield* apiSaga(dismissInAppNotification, notificationUuid);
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
    // Open the first screen of the marketplace, which shows all categories.
    const screenName = 'MarketplaceHomeScreenV2';
    yield* put(actions.goToDeeplinkScreen({screenName, extraParams: {}}));
  }
}

type DestinationAction =
  | ReturnType<typeof actions.goToDeeplinkScreen>
  | ReturnType<typeof actions.goToDeeplinkProductGroup>
  | ReturnType<typeof actions.goToDeeplinkSection>;

function* openDestination(action: DestinationAction) {
  if (actions.goToDeeplinkScreen.match(action)) {
    yield* call(navigateToDeepLinkScreen, action);
  } else if (actions.goToDeeplinkProductGroup.match(action)) {
    yield* call(fetchDeepLinkProductGroup, action);
  } else {
    yield* call(navigateToDeepLinkSection, action);
  }
}

/** Opens links. A newer link cancels the one that is being opened. */
export function* deepLinkSaga() {
  yield* all([
    takeEvery(actions.openDeepLink, openDeepLink),
    takeLatest(
      [actions.goToDeeplinkScreen, actions.goToDeeplinkProductGroup, actions.goToDeeplinkSection],
      openDestination,
    ),
    takeEvery(actions.dismissInAppNotificaiton, dismissNotification),
  ]);
}
