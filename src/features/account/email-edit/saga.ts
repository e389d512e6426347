import {putProfile, sendVerificationEmail} from '#/api/profile';
import {apiSaga, executeSaga, storeResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, call, put, select, takeLeading} from '#/core/effects';
import {isInFront, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {isEmailAddress} from '#/features/onboarding/entry/isEmailAddress';
import {validateEmailSpelling} from '#/features/onboarding/entry/validateEmailSpelling';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {carryOut} from '#/session/carryOut';
import {gotPersonalInfoAction} from '../personal-info/actions';
import * as actions from './actions';

const getEditedEmail = ({emailEdit}: RootState) => emailEdit.editedEmail;

const loadingFlag = [
  actions.startBlockingNetworkRequestAction,
  actions.finishBlockingNetworkRequestAction,
] as const;

function* submitEmail() {
  const email = yield* select(getEditedEmail);
  if (!isEmailAddress(email) || !validateEmailSpelling(email)) {
    yield* put(actions.emailError(translate('invalid_email')));
    return;
  }
  yield* carryOut({loadingFlag, setMessage: actions.emailError}, function* (form) {
    yield* invalidateAfter(['profile'], () =>
      storeResponse(gotPersonalInfoAction, () => putProfile(email)),
    );
    yield* put(actions.updateEmailAction(email));
    if (isInFront(form)) {
      navigate({routeName: 'PersonalInfo'});
    }
    showAlert({title: translate('email_update_success')});
  });
}

/** Resends the verification e-mail. A button from the back end can trigger this on any screen. */
function* resendVerificationEmail() {
  yield* call(executeSaga, function* () {
    yield* apiSaga(sendVerificationEmail);
    showAlert({title: translate('email_sent')});
  });
}

export function* emailEditSaga() {
  yield* all([
    takeLeading(actions.submitEmailAction, submitEmail),
    takeLeading(actions.sendVerificationEmailAction, resendVerificationEmail),
  ]);
}
