import type {Action, PayloadAction} from '@reduxjs/toolkit';
import {shortTimeout} from '#/api/client';
import {ApiError} from '#/api/errors';
import * as api from '#/api/home';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import type {AppSectionNumber, AppSectionStructure} from '#/api/types/home';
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
import {savedRecentlyVisitedProduct} from '#/features/in-store/ott/actions';
import {openLocationEntry} from '#/features/onboarding/entry/openLocationEntry';
import {afterPaint} from '#/platform/afterPaint';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {bootstrapError, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {getIsRejected} from '#/session/bootstrap/selectors';
import {getHomeScreenSections} from '#/session/featureActions';
import * as actions from './actions';
import {getInStoreSection, getSection} from './selectors';

/** Both views of the home screen are fetched in the same way. */
interface View {
  inStore: boolean;
  requestStructure: typeof api.getAppSectionsStructure;
  requestSection: typeof api.getAppSection;
  updateStructure: typeof actions.updateAppSectionsStructure;
  updateSection: typeof actions.updateAppSection;
  getStructure: (state: RootState) => AppSectionStructure[] | null;
  getSection: typeof getSection;
}

const ONLINE: View = {
  inStore: false,
  requestStructure: api.getAppSectionsStructure,
  requestSection: api.getAppSection,
  updateStructure: actions.updateAppSectionsStructure,
  updateSection: actions.updateAppSection,
  getStructure: ({homeScreen}) => homeScreen.appSectionsStructure,
  getSection,
};

const IN_STORE: View = {
  inStore: true,
  requestStructure: api.getInStoreAppSectionsStructure,
  requestSection: api.getInStoreAppSection,
  updateStructure: actions.updateInStoreAppSectionsStructure,
  updateSection: actions.updateInStoreAppSection,
  getStructure: ({homeScreen}) => homeScreen.inStoreSectionsStructure,
  getSection: getInStoreSection,
};

/** Waits for the current outage to end, or for the next one. */
function* reconnection() {
  const isCutOff = yield* select(({bootstrap}: RootState) => bootstrap.error !== null);
  if (!isCutOff) {
    yield* take(bootstrapError);
  }
  yield* take(gotBootstrapResponse);
}

/** Until then a failure may be over before anybody reads of it. */
const ATTEMPTS_BEFORE_NOTICE = 2;

/**
 * Fetches a part of a view. While there is nothing to show yet, it retries at growing intervals, and
 * the view says why. An older version simply stays.
 */
function* fetchWithRetry(
  part: Omit<actions.SectionsRefusal, 'message'>,
  fetch: () => Generator,
  getIsHeld: (state: RootState) => boolean,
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
      if (yield* select(getIsHeld)) {
        return;
      }
      if (attempt === ATTEMPTS_BEFORE_NOTICE) {
        yield* put(actions.sectionsRefused({...part, message: error.getMessage()}));
      }
    }
    yield* race([delay(attempt ** 4 * 1000), call(reconnection)]);
    if (yield* select(getIsHeld)) {
      return;
    }
  }
}

const fetchSection = (view: View, number: AppSectionNumber, onAnswer: () => void) =>
  fetchWithRetry(
    {inStore: view.inStore, number},
    function* () {
      try {
        const response = yield* requireResponse(view.requestSection, number);
        yield* put(view.updateSection({section: number, response}));
      } finally {
        onAnswer();
      }
    },
    state =>
      view.getSection(state, number) !== undefined ||
      // The view doesn't have it, or no longer.
      view.getStructure(state)?.every(entry => entry.number !== number) === true,
  );

/** Fetches the list of a view's sections, and gives their numbers. */
function* fetchStructure(view: View): SagaGenerator<AppSectionNumber[]> {
  let numbers: AppSectionNumber[] = [];
  yield* fetchWithRetry(
    {inStore: view.inStore},
    function* () {
      const answer = yield* requireResponse(view.requestStructure);
      const structure = answer.sectionsStructure
        .filter(({number}) => number)
        // The back end may send it as a number.
        .map(entry => ({...entry, number: String(entry.number) as AppSectionNumber}));
      yield* put(view.updateStructure(structure));
      numbers = structure.map(({number}) => number);
    },
    state => view.getStructure(state) !== null,
  );
  return numbers;
}

/** Online, home begins with it. So it needn't wait for the list of the sections. */
const FIRST_ONLINE = '1';

/** Waits until home shows the answer, or would. It is drawn once there is the payload, too. */
function* untilShown(answer: Promise<void>) {
  yield* call(() => answer);
  if (yield* select(({bootstrap}: RootState) => bootstrap.isLoading)) {
    yield* take([gotBootstrapResponse, bootstrapError]);
  }
  yield* call(afterPaint);
}

/** How long the other sections wait for the first. */
const LONGEST_LEAD_MS = 2000;

/**
 * Fetches the list of a view's sections, and each section once. What is seen first doesn't share a
 * slow line, or a slow phone, with all that is further down.
 */
function* fetchView(view: View) {
  let noteAnswer = () => {};
  const firstAnswer = new Promise<void>(resolve => {
    noteAnswer = resolve;
  });
  const requested = new Set<AppSectionNumber>();
  function* request(number: AppSectionNumber) {
    if (!requested.has(number)) {
      requested.add(number);
      yield* fork(fetchSection, view, number, noteAnswer);
    }
  }

  if (!view.inStore) {
    yield* request(FIRST_ONLINE);
  }
  const numbers = yield* call(fetchStructure, view);
  const [first] = numbers;
  if (first) {
    yield* request(first);
    yield* race([call(untilShown, firstAnswer), delay(LONGEST_LEAD_MS)]);
  }
  // Who is rejected doesn't see home.
  while (yield* select(getIsRejected)) {
    yield* take(gotBootstrapResponse);
  }
  for (const number of numbers) {
    yield* request(number);
  }
}

/** Fetches a view for every action. A newer action with the same payload cancels the fetch. */
function* takeLatestDeep(
  creator: typeof getHomeScreenSections | typeof actions.getInStoreScreenSections,
  view: View,
) {
  yield* takeEvery(creator, function* ({payload: key}) {
    if (!(yield* select(getIsLoggedIn))) {
      return;
    }
    const isNewer = (action: Action) => creator.match(action) && action.payload === key;
    yield* race([call(fetchView, view), take(isNewer)]);
  });
}

/** Fetches one section of the online view, whether or not it is held. */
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

export function* homeSectionsSaga() {
  yield* all([
    takeLatestDeep(getHomeScreenSections, ONLINE),
    takeLatestDeep(actions.getInStoreScreenSections, IN_STORE),
    takeEvery(actions.getIndividualSection, refreshSection),
    takeEvery(savedRecentlyVisitedProduct, refreshRecentlyVisited),
    takeEvery(actions.getLocationScreen, () => openLocationEntry()),
  ]);
}
