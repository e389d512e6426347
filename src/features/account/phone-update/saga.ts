import type {ApiError} from '#/api/errors';
import {
  confirmVerificationCodeForPhoneUpdate,
  createVerificationCodeForPhoneUpdate,
} from '#/api/profile';
import {apiSaga, handleApiError, storeResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, put, select, takeLeading} from '#/core/effects';
import {isInFront, navigate} from '#/core/navigation';
import {withPhoneNumber} from '#/features/onboarding/entry/withPhoneNumber';
import {
  sentVerificationCode,
  updateVerificationCode,
} from '#/features/onboarding/phone-verification/actions';
import {
  getMobileVerificationPhoneNumber,
  getPhoneNumberDisplay,
  getVerificationCode,
} from '#/features/onboarding/phone-verification/selectors';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {carryOut} from '#/session/carryOut';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {updatePersonalInfoPhoneNumber} from '../personal-info/actions';
import * as actions from './actions';

function* createVerificationCodePhoneUpdate() {
  yield* withPhoneNumber(
    'AccountRecoveryNewPhoneEntry',
    phoneNumber => apiSaga(createVerificationCodeForPhoneUpdate, phoneNumber),
    openCodeScreen,
  );
}

function* openCodeScreen() {
  yield* put(sentVerificationCode(false));
  // Clear the code in the form, because the back end has sent a new one.
  yield* put(updateVerificationCode(''));
  const phoneNumber = yield* select(getPhoneNumberDisplay);
  navigate({routeName: 'PhoneUpdateVerification', params: {phoneNumber}});
}

/** Returns to the phone number and shows why it wasn't changed. The user can request another code there. */
function showRefusal(refusal: ApiError) {
  handleApiError(refusal);
  navigate({routeName: 'PhoneEdit'});
}

/**
 * Sends the code to the back end, which then changes the phone number. If the user leaves the screen, the
 * request continues in the background.
 */
function* verifyCodeUpdatePhone() {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    navigate({routeName: 'PhoneEdit'});
    return;
  }
  const code = yield* select(getVerificationCode);
  const options = {
    loadingFlag: [startBlockingNetworkRequest, finishBlockingNetworkRequest] as const,
    onFailure: showRefusal,
  };
  yield* carryOut(options, function* (codeScreen) {
    yield* invalidateAfter(['profile'], () =>
      storeResponse(updatePersonalInfoPhoneNumber, () =>
        confirmVerificationCodeForPhoneUpdate(phoneNumber, code),
      ),
    );
    if (isInFront(codeScreen)) {
      navigate({routeName: 'PersonalInfo'});
    }
    showAlert({title: translate('phone_number_update_success')});
  });
}

export function* phoneUpdateSaga() {
  yield* all([
    takeLeading(actions.createCodeForUpdatedPhone, createVerificationCodePhoneUpdate),
    takeLeading(actions.confirmCodeForUpdatedPhone, verifyCodeUpdatePhone),
  ]);
}
