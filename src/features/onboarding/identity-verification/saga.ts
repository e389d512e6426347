import {isRefusal} from '#/api/errors';
import * as api from '#/api/identityVerification';
import {apiSaga, getErrorMessage, handleApiError, requireResponse} from '#/api/requests';
import {
  all,
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  navigate,
  openBelowNextScreen,
  replaceScreen,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {accountLimitCompleteBlockingVerify} from '#/session/account-limit/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {duringSession} from '#/session/duringSession';
import {getUserVerificationStatus} from '#/session/featureActions';
import * as actions from './actions';
import {getStepValues} from './steps';

/** Runs a request that the user waits for. Sets the loading flag, and shows an error if the request fails. */
function* runRequest(work: () => Generator) {
  yield* withLoadingFlag(
    [actions.startBlockingNetworkRequestAction, actions.finishBlockingNetworkRequestAction],
    function* () {
      yield* put(actions.removeErrorMessage());
      yield* call(work);
    },
    error => put(actions.setErrorMessage(getErrorMessage(error))),
  );
}

type CredentialsRequest = ReturnType<
  | typeof actions.createOnfidoApplicant
  | typeof actions.createOnfidoApplicantForAccountRecovery
  | typeof actions.getSocureKey
>;

function* fetchCredentials({type}: CredentialsRequest) {
  yield* runRequest(function* () {
    if (type === actions.getSocureKey.type) {
      yield* put(actions.setSocureState(yield* requireResponse(api.getSocureSdkKey)));
      return;
    }
    const isRecovery = type === actions.createOnfidoApplicantForAccountRecovery.type;
    const applicant = yield* requireResponse(
      isRecovery ? api.createOnfidoApplicantForAccountRecovery : api.createOnfidoApplicant,
    );
    yield* put(actions.setOnfidoState(applicant));
  });
}

/** Clears the credentials, because each capture needs new ones. */
function* clearCredentials() {
  yield* put(actions.setOnfidoState(null));
  yield* put(actions.setSocureState(null));
}

/** Checks the captured documents. The user can only continue once the back end has received the request. */
function* startCheck(
  request: () => SagaGenerator<unknown>,
  onSuccess: (isScreenOpen: boolean) => unknown,
) {
  const screen = getCurrentScreen();
  yield* runRequest(function* () {
    try {
      yield* call(request);
    } catch (error) {
      if (isRefusal(error)) {
        yield* call(clearCredentials);
      }
      if (!isInFront(screen)) {
        handleApiError(error);
      }
      throw error;
    }
    yield* call(onSuccess, isInFront(screen));
  });
}

const getIdStep = ({kyc}: RootState) =>
  getStepValues(
    kyc.processedVerificationSteps,
    'INEVerifyIntervention',
    kyc.inPostMarketplaceSignupPath,
  );

function* completeIdStep(isScreenOpen: boolean) {
  const {curIdx, nextStep} = yield* select(getIdStep);
  yield* put(actions.stepCompleted(curIdx));
  yield* put(accountLimitCompleteBlockingVerify());
  yield* put(actions.finishIdentityVerification());
  if (isScreenOpen) {
    replaceScreen(nextStep);
  }
}

function endRecovery(isScreenOpen: boolean) {
  if (isScreenOpen) {
    // Going back from the last screen must lead to the start, because the earlier steps can't be submitted
    // again.
    openBelowNextScreen('Start');
    navigate({routeName: 'AccountRecoveryVerificationInProgress'});
  }
}

const FREEZE_MS = 15_000;

/** Marks the verification as being checked for 15 seconds, after which the back end usually has a result. */
function* freeze() {
  yield* call(duringSession, () =>
    withLoadingFlag(actions.setFreezeVerification, function* () {
      yield* put(bootstrap());
      yield* delay(FREEZE_MS);
      yield* put(bootstrap());
      yield* put(getUserVerificationStatus());
    }),
  );
}

export function* kycSagas() {
  yield* all([
    takeLatest(
      [
        actions.createOnfidoApplicant,
        actions.createOnfidoApplicantForAccountRecovery,
        actions.getSocureKey,
      ],
      fetchCredentials,
    ),
    takeLeading(actions.createOnfidoChecks, () =>
      startCheck(() => apiSaga(api.createOnfidoCheck), completeIdStep),
    ),
    takeLeading(actions.startSocureVerification, ({payload: documentUuid}) =>
      startCheck(() => apiSaga(api.postSocureVerification, documentUuid), completeIdStep),
    ),
    takeLeading(actions.createOnfidoChecksForAccountRecovery, () =>
      startCheck(() => apiSaga(api.createOnfidoCheckForAccountRecovery), endRecovery),
    ),
    takeLatest(actions.finishIdentityVerification, freeze),
  ]);
}
