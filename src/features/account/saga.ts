import * as api from '#/api/account';
import {getUserVerificationStatus} from '#/api/identityVerification';
import {softDeleteAccount} from '#/api/profile';
import {
  apiSaga,
  fetchRecord,
  reportUnlessApiError,
  requireResponse,
  storeResponse,
} from '#/api/requests';
import {type FetchRequest, invalidateAfter} from '#/core/cachedRecords';
import {all, call, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {setUpdateIdVerificationStatus} from '#/features/onboarding/identity-verification/actions';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {logout, setIsDeletingAccount} from '#/session/auth/actions';
import {updateCurrentAppTheme} from '#/session/bootstrap/actions';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';
import {getPersonalInfo} from './personal-info/actions';
import {fetchPersonalInfo} from './personal-info/saga';
import {launcherIconSaga} from './themes/saga';

const fetchDetails = () => storeResponse(actions.updateAccountDetails, api.getAccountDetails);
const fetchStatusDetails = () => storeResponse(actions.updateStatusDetails, api.getStatusDetails);
const fetchCreditPotentialDetails = () =>
  storeResponse(actions.updateCreditPotentialDetails, api.getAccountCreditGrowthDetails);

function* setNewAppThemeSaga({payload: uuid}: ReturnType<typeof actions.updateAppTheme>) {
  yield* carryOut({loadingFlag: actions.updateLoadingRequest}, function* () {
    // After a lost response, the refetched payload contains the theme that the back end has stored.
    const {theme} = yield* invalidateAfter(['bootstrap'], () =>
      requireResponse(api.updateAppTheme, uuid),
    );
    yield* put(updateCurrentAppTheme(theme));
  });
}

/** Opens the profile's screen immediately, with the cached profile, and refetches the profile. */
function* launchPersonalInfoSaga(request: FetchRequest) {
  navigate({routeName: 'PersonalInfo'});
  yield* call(fetchPersonalInfo, request);
}

const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid;

/** Deletes the account. The user is logged out only after the back end has deleted it. */
function* softDeleteAccountSaga() {
  const userUuid = yield* select(getUserUuid);
  if (!userUuid) {
    showAlert({title: translate('generic_error')});
    return;
  }
  yield* carryOut({loadingFlag: setIsDeletingAccount}, function* () {
    yield* apiSaga(softDeleteAccount, userUuid);
    yield* put(logout());
  });
}

/** Fetches the status of the identity verification. Errors aren't shown, because the status is polled. */
function* fetchVerificationStatus() {
  try {
    const status = yield* requireResponse(getUserVerificationStatus);
    yield* put(setUpdateIdVerificationStatus(status));
  } catch (error) {
    reportUnlessApiError(error);
  }
}

export function* accountSaga() {
  yield* all([
    takeEvery(actions.getAccountDetails, request =>
      fetchRecord('accountDetails', fetchDetails, request),
    ),
    takeEvery(actions.getUserStatusDetails, request =>
      fetchRecord('statusDetails', fetchStatusDetails, request),
    ),
    takeEvery(actions.getCreditPotentialDetails, request =>
      fetchRecord('creditPotentialDetails', fetchCreditPotentialDetails, request),
    ),
    takeLatest(actions.launchPersonalInfoAction, launchPersonalInfoSaga),
    takeEvery(getPersonalInfo, fetchPersonalInfo),
    takeLeading(actions.updateAppTheme, setNewAppThemeSaga),
    launcherIconSaga(),
    takeLeading(actions.deleteAccount, softDeleteAccountSaga),
    takeLeading(actions.getUserVerificationStatus, fetchVerificationStatus),
  ]);
}
