import * as api from '#/api/account';
import {getUserVerificationStatus} from '#/api/identityVerification';
import {softDeleteAccount} from '#/api/profile';
import {
  apiSaga,
  executeWhileMarked,
  getErrorMessage,
  reportUnlessApiError,
  requireAnswer,
} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {bootstrap} from '#/api/session';
import {all, call, put, select, takeLatest, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {bringUpToDate, type KeptRecord} from '#/core/upToDate';
import {followDoubts, type Kind} from '#/credit/under-way/undertake';
import {setUpdateIdVerificationStatus} from '#/features/onboarding/identity-verification/actions';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {logout} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import * as actions from './actions';
import {makeChange} from './makeChange';
import {getPersonalInfo} from './personal-info/actions';
import {fetchPersonalInfo} from './personal-info/saga';
import {themeSaga} from './themes/saga';

/** Creates the worker that fetches one record of the slice. The record's screens show its error. */
const fetchRecord = <Answer>(
  keptAs: KeptRecord,
  record: actions.AccountRecord,
  operation: () => Promise<ApiResponse<Answer>>,
  keep: (answer: NonNullable<Answer>) => {type: string},
) =>
  function* fetchAccountRecord() {
    yield* bringUpToDate(keptAs, function* () {
      try {
        yield* put(keep(yield* requireAnswer(operation)));
        return true;
      } catch (error) {
        yield* put(actions.setErrorMessage({record, message: getErrorMessage(error)}));
        return false;
      }
    });
  };

/** The screen opens at once, with the profile that was last read. */
function* launchPersonalInfoSaga() {
  navigate({routeName: 'PersonalInfo'});
  yield* call(fetchPersonalInfo);
}

const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid;

/** Whoever has deleted their account is signed out as soon as they ask the back end for anything. */
const deletions: Kind = {
  name: 'deletion',
  *find() {
    yield* requireAnswer(bootstrap);
    return undefined;
  },
  open: () => navigate({routeName: 'Security'}),
  openText: 'security_security',
};

/** The session ends only once the back end has deleted the account. */
function* softDeleteAccountSaga() {
  const userUuid = yield* select(getUserUuid);
  if (!userUuid) {
    showAlert({title: translate('generic_error')});
    return;
  }
  const deletion = {id: userUuid, title: translate('delete_account_title')};
  const deleteAccount = function* () {
    const {isMade} = yield* makeChange(deletions, [], deletion, () =>
      apiSaga(softDeleteAccount, userUuid),
    );
    if (isMade) {
      yield* put(logout());
    }
  };
  yield* executeWhileMarked(actions.updateLoadingRequest, () => duringSession(deleteAccount));
}

/** The result is polled, so errors aren't shown. */
function* fetchVerificationStatus() {
  try {
    const status = yield* requireAnswer(getUserVerificationStatus);
    yield* put(setUpdateIdVerificationStatus(status));
  } catch (error) {
    reportUnlessApiError(error);
  }
}

export function* accountSaga() {
  yield* all([
    takeLatest(
      actions.getAccountDetails,
      fetchRecord('account', 'details', api.getAccountDetails, actions.updateAccountDetails),
    ),
    takeLatest(
      actions.getUserStatusDetails,
      fetchRecord(
        'accountStatus',
        'statusDetails',
        api.getStatusDetails,
        actions.updateStatusDetails,
      ),
    ),
    takeLatest(
      actions.getCreditPotentialDetails,
      fetchRecord(
        'creditPotential',
        'creditPotentialDetails',
        api.getAccountCreditGrowthDetails,
        actions.updateCreditPotentialDetails,
      ),
    ),
    takeLatest(actions.launchPersonalInfoAction, launchPersonalInfoSaga),
    takeLatest(getPersonalInfo, fetchPersonalInfo),
    themeSaga(),
    takeLeading(actions.deleteAccount, softDeleteAccountSaga),
    followDoubts(deletions),
    takeLeading(actions.getUserVerificationStatus, fetchVerificationStatus),
  ]);
}
