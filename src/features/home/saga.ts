import type {Action, PayloadAction} from '@reduxjs/toolkit';
import {shortTimeout} from '#/api/client';
import {ApiError} from '#/api/errors';
import * as api from '#/api/home';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import type {AppSectionNumber, AppSectionStructure} from '#/api/types/home';
import type {LoanApplicationState} from '#/api/types/session';
import {
  all,
  call,
  delay,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {untilInFront} from '#/core/untilScreenLeft';
import {savedRecentlyVisitedProduct} from '#/features/in-store/ott/actions';
import {openLocationEntry} from '#/features/onboarding/entry/openLocationEntry';
import {afterPaint} from '#/platform/afterPaint';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {bootstrapError, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {getHomeScreenSections} from '#/session/featureActions';
import * as actions from './actions';
import {getInStoreSection, getSection} from './selectors';

/** The requests, actions and selectors that differ between the online and the in-store view. */
interface HomeView {
  inStore: boolean;
  requestStructure: typeof api.getAppSectionsStructure;
  requestSection: typeof api.getAppSection;
  updateStructure: typeof actions.updateAppSectionsStructure;
  updateSection: typeof actions.updateAppSection;
  getStructure: (state: RootState) => AppSectionStructure[] | null;
  getSection: typeof getSection;
}

const ONLINE_VIEW: HomeView = {
  inStore: false,
  requestStructure: api.getAppSectionsStructure,
  requestSection: api.getAppSection,
  updateStructure: actions.updateAppSectionsStructure,
  updateSection: actions.updateAppSection,
  getStructure: ({homeScreen}) => homeScreen.appSectionsStructure,
  getSection,
};

const IN_STORE_VIEW: HomeView = {
  inStore: true,
  requestStructure: api.getInStoreAppSectionsStructure,
  requestSection: api.getInStoreAppSection,
  updateStructure: actions.updateInStoreAppSectionsStructure,
  updateSection: actions.updateInStoreAppSection,
  getStructure: ({homeScreen}) => homeScreen.inStoreSectionsStructure,
  getSection: getInStoreSection,
};

/**
 * The view shows an error only after this many failed attempts, because the first retry may succeed before
 * the user has read it.
 */
const ATTEMPTS_BEFORE_NOTICE = 2;

/**
 * Fetches a section, or the list of sections. If the request fails and nothing is cached, it is retried at
 * growing intervals.
 */
function* fetchWithRetry(
  part: Omit<actions.SectionsFailure, 'message'>,
  fetch: () => Generator,
  getCanStop: (state: RootState) => boolean,
): SagaGenerator<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      yield* call(fetch);
      return;
    } catch (error) {
      if (!(error instanceof ApiError)) {
        reportError(error);
        return;
      }
      if (yield* select(getCanStop)) {
        return;
      }
      if (attempt === ATTEMPTS_BEFORE_NOTICE) {
        yield* put(actions.sectionsFailed({...part, message: error.getMessage()}));
      }
    }
    yield* delay(attempt ** 4 * 1000);
    if (yield* select(getCanStop)) {
      return;
    }
  }
}

const fetchSection = (view: HomeView, number: AppSectionNumber, onSettled: () => void) =>
  fetchWithRetry(
    {inStore: view.inStore, number},
    function* () {
      try {
        const response = yield* requireResponse(view.requestSection, number);
        yield* put(view.updateSection({section: number, response}));
      } finally {
        onSettled();
      }
    },
    state =>
      view.getSection(state, number) !== undefined ||
      // Stop if the view's list doesn't contain the section, or no longer does.
      view.getStructure(state)?.every(entry => entry.number !== number) === true,
  );

/** Fetches the list of a view's sections, and returns their numbers. */
function* fetchStructure(view: HomeView): SagaGenerator<AppSectionNumber[]> {
  let numbers: AppSectionNumber[] = [];
  yield* fetchWithRetry(
    {inStore: view.inStore},
    function* () {
      const response = yield* requireResponse(view.requestStructure);
      const structure = response.sectionsStructure
        .filter(({number}) => number)
        // The back end may send the section's number as a number instead of a string.
        .map(entry => ({...entry, number: String(entry.number) as AppSectionNumber}));
      yield* put(view.updateStructure(structure));
      numbers = structure.map(({number}) => number);
    },
    state => view.getStructure(state) !== null,
  );
  return numbers;
}

/**
 * The online view always begins with this section, so it is fetched in parallel with the list of sections.
 */
const FIRST_ONLINE_SECTION = '1';

/**
 * Waits until the top of the home screen is visible, or its requests have failed. The first section is below
 * the available credit, which is in the bootstrap payload.
 */
function* untilTopVisible(response: Promise<void>) {
  yield* call(() => response);
  if (yield* select(({bootstrap}: RootState) => bootstrap.isLoading)) {
    yield* take([gotBootstrapResponse, bootstrapError]);
  }
  yield* call(afterPaint);
}

/** The requests for the other sections wait for the first section at most this long. */
const MAX_WAIT_FOR_FIRST_MS = 2000;

/**
 * Fetches the list of a view's sections, and each section once. The first section is fetched before the
 * others, so that it appears earlier on a slow connection or phone.
 */
function* fetchView(view: HomeView) {
  let settleFirst = () => {};
  const firstSettled = new Promise<void>(resolve => {
    settleFirst = resolve;
  });
  const requested = new Set<AppSectionNumber>();
  function* requestOnce(number: AppSectionNumber) {
    if (!requested.has(number)) {
      requested.add(number);
      yield* fork(fetchSection, view, number, settleFirst);
    }
  }

  if (!view.inStore) {
    yield* requestOnce(FIRST_ONLINE_SECTION);
  }
  const numbers = yield* call(fetchStructure, view);
  const [first] = numbers;
  if (first) {
    yield* requestOnce(first);
    yield* race([call(untilTopVisible, firstSettled), delay(MAX_WAIT_FOR_FIRST_MS)]);
  }
  for (const number of numbers) {
    yield* requestOnce(number);
  }
}

/**
 * Fetches the sections of a view for every action of this type. A newer action with the same payload cancels
 * the fetch.
 */
function* takeLatestDeep(
  creator: typeof getHomeScreenSections | typeof actions.getInStoreScreenSections,
  view: HomeView,
) {
  yield* takeEvery(creator, function* ({payload: key}) {
    if (!(yield* select(getIsLoggedIn))) {
      return;
    }
    const isNewer = (action: Action) => creator.match(action) && action.payload === key;
    yield* race([call(fetchView, view), take(isNewer)]);
  });
}

const APPROVED: LoanApplicationState[] = ['APPROVED', 'APPROVED_BY_MODEL'];

/** Whether the user's application for credit isn't approved yet. */
function getIsUnapproved({bootstrap}: RootState): boolean {
  const state = bootstrap.payload?.applicationState?.state;
  return !!state && !APPROVED.includes(state);
}

/** Refetches both views once the credit is approved, because their shops were closed until then. */
function* refetchAfterApproval() {
  while (true) {
    while (!(yield* select(getIsUnapproved))) {
      yield* take(gotBootstrapResponse);
    }
    while (yield* select(getIsUnapproved)) {
      yield* take(gotBootstrapResponse);
    }
    yield* put(getHomeScreenSections(1));
    if (yield* select(IN_STORE_VIEW.getStructure)) {
      yield* put(actions.getInStoreScreenSections());
    }
  }
}

/** Fetches one section of the online view, even if it is cached. */
export function* fetchIndividualHomeSectionSaga(section: AppSectionNumber) {
  const response = yield* requireResponse(api.getAppSection, section, shortTimeout);
  yield* put(actions.updateAppSection({section, response}));
}

function* refreshSection({payload: section}: PayloadAction<AppSectionNumber>) {
  try {
    yield* call(fetchIndividualHomeSectionSaga, section);
  } catch (error) {
    reportUnlessApiError(error);
  }
}

const getRecentlyVisitedSection = ({homeScreen}: RootState) =>
  homeScreen.appSections.find(({section}) => section.sectionType === 'RECENTLY_VISITED');

function* refreshRecentlyVisited() {
  const section = yield* select(getRecentlyVisitedSection);
  if (section) {
    yield* put(actions.getIndividualSection(section.number));
  }
}

function* openLocationFromHome() {
  yield* untilInFront('Home');
  yield* openLocationEntry();
}

export function* homeSectionsSaga() {
  yield* all([
    takeLatestDeep(getHomeScreenSections, ONLINE_VIEW),
    takeLatestDeep(actions.getInStoreScreenSections, IN_STORE_VIEW),
    refetchAfterApproval(),
    takeEvery(actions.getIndividualSection, refreshSection),
    takeEvery(savedRecentlyVisitedProduct, refreshRecentlyVisited),
    takeEvery(actions.getLocationScreen, openLocationFromHome),
  ]);
}
