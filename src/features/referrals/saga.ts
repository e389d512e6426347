import type {Action, ActionCreatorWithPayload} from '@reduxjs/toolkit';
import {changeAndLook} from '#/api/changeAndLook';
import * as api from '#/api/referrals';
import {apiSaga, reportUnlessApiError, requireAnswer} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import type {ReferralInvitation} from '#/api/types/referrals';
import {
  all,
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {isOld, type KeptRecord, whileTouching} from '#/core/upToDate';
import {whileMarked} from '#/core/whileMarked';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import * as actions from './actions';
import {getFullDigits} from './addressBook';
import {contactsSaga} from './contactsSaga';
import {fetchFirstVersion, fetchProgramme, fetchSecondVersion, PROGRAMME} from './programme';
import {carryOut, whileLoading} from './requests';
import {getInvitedNumbers} from './selectors';

const CHAT_ADDRESS = 'https://wa.me';
const PRESSES_APART_MS = 500;

const reminding = [
  actions.startRemindBlockingNetworkRequest,
  actions.finishRemindBlockingNetworkRequest,
] as const;

const whileReminding = (work: () => Generator) => whileMarked(reminding, () => carryOut(work));

function openChat({phoneNumber}: actions.ReferralRecord, message: string) {
  const text = encodeURIComponent(message).replaceAll('%20', '+');
  openAddress(`${CHAT_ADDRESS}/${getFullDigits(phoneNumber)}?text=${text}`).catch(() =>
    showErrorToast({title: translate('referral_chat_not_opened')}),
  );
}

/** Has the back end write to a friend. When no answer came, the programme tells whether it did. */
function* write(
  wish: string,
  ask: () => SagaGenerator<unknown>,
  isWritten: (invited: Set<string>) => boolean,
) {
  const isListed = function* () {
    yield* call(fetchProgramme);
    return isWritten(yield* select(getInvitedNumbers));
  };
  yield* whileTouching(PROGRAMME, () => changeAndLook(wish, ask, isListed));
}

function* invite(referral: actions.ReferralRecord): SagaGenerator<ReferralInvitation | undefined> {
  const {phoneNumber: number, country: countryIso2, skipSms} = referral;
  let invitation: ReferralInvitation | undefined;
  const ask = function* () {
    invitation = yield* requireAnswer(api.createUserReferral, {number, countryIso2});
  };
  // Whoever was invited before is listed already, and only gets what the person sends them.
  yield* skipSms
    ? ask()
    : write(`invite ${number}`, ask, invited => invited.has(getFullDigits(number)));
  return invitation;
}

/**
 * Invites a contact. If the invitation is a message from the user, they have to send it themselves.
 * So if they have left the screen, nobody counts as invited.
 */
const submitReferral = (referral: actions.ReferralRecord) =>
  whileReminding(function* () {
    const screen = getCurrentScreen();
    const invitation = yield* call(invite, referral);
    if (!invitation) {
      showSuccessToast({
        title: translate('referral_invited', {0: referral.title?.trim() || referral.phoneNumber}),
        text: translate('referral_invited_description'),
      });
      return;
    }
    if (invitation.shouldTriggerWhatsappMessage) {
      if (!isInFront(screen)) {
        return;
      }
      openChat(referral, invitation.message);
    }
    yield* put(actions.setReferral(referral));
  });

const remindReferral = ({referredPhoneNumber, name}: actions.RemindReferralRequest) =>
  whileReminding(function* () {
    const number = getFullDigits(referredPhoneNumber.number);
    // Nobody is reminded twice, so there is no number any more.
    yield* write(
      `remind ${number}`,
      () => apiSaga(api.remindReferral, referredPhoneNumber),
      invited => !invited.has(number),
    );
    yield* put(actions.remindedReferralNameAction(name));
  });

/** Several people can be contacted at once, but pressing the same one twice only counts once. */
function* takeOncePerPerson<Request>(
  creator: ActionCreatorWithPayload<Request>,
  getPhoneNumber: (request: Request) => string,
  work: (request: Request) => Generator,
) {
  const busyNumbers = new Set<string>();
  yield* takeEvery(creator, function* ({payload}: {payload: Request}) {
    const phoneNumber = getPhoneNumber(payload);
    if (busyNumbers.has(phoneNumber)) {
      return;
    }
    busyNumbers.add(phoneNumber);
    try {
      yield* call(work, payload);
      yield* delay(PRESSES_APART_MS);
    } finally {
      busyNumbers.delete(phoneNumber);
    }
  });
}

/** Keeps the answer of a request in the slice. */
const fetchWith = <Answer extends object>(
  operation: () => Promise<ApiResponse<Answer>>,
  setAnswer: (answer: Answer) => Action,
) =>
  function* () {
    yield* whileLoading(function* () {
      yield* put(setAnswer(yield* requireAnswer(operation)));
    });
  };

/** Fetches one version of the programme. If it is old, the screens say so while that fails. */
const fetchVersion = (record: KeptRecord, fetch: () => Generator) =>
  function* () {
    yield* whileLoading(function* () {
      try {
        yield* call(fetch);
      } catch (error) {
        if (!(yield* select(isOld, record))) {
          throw error;
        }
        reportUnlessApiError(error);
      }
    });
  };

const fetchWaitListReferralProgramInfo = fetchWith(
  api.getWaitListReferralProgramInfo,
  actions.setWaitListProgramInfo,
);
const fetchReferralLinkInfo = fetchWith(api.getReferralLinkInfo, actions.setReferralLinkInfo);

/** Tells the back end whose link the user has come through. Errors aren't shown. */
function* tellQuietly(tell: () => Generator) {
  yield* whileLoading(function* () {
    try {
      yield* call(tell);
    } catch (error) {
      reportUnlessApiError(error);
    }
  });
}

const submitReferralLink = ({payload}: ReturnType<typeof actions.createReferralLink>) =>
  tellQuietly(() => apiSaga(api.submitReferralLink, payload.referrerUuid));

const maybeUpdateReferralLinkSubmission = ({
  payload,
}: ReturnType<typeof actions.maybeUpdateReferralLink>) =>
  tellQuietly(() => apiSaga(api.maybeUpdateReferralLinkSubmission, payload));

export function* referralSaga() {
  yield* all([
    contactsSaga(),
    takeOncePerPerson(actions.addReferral, ({phoneNumber}) => phoneNumber, submitReferral),
    takeOncePerPerson(
      actions.remindReferralAction,
      ({referredPhoneNumber}) => referredPhoneNumber.number,
      remindReferral,
    ),
    takeEvery(actions.getReferralsProgramInfo, fetchVersion('programme', fetchFirstVersion)),
    takeEvery(actions.getReferralsV2ProgramInfo, fetchVersion('programmeV2', fetchSecondVersion)),
    takeLatest(actions.getWaitListReferralProgramInfo, fetchWaitListReferralProgramInfo),
    takeLatest(actions.getReferralLinkInfo, fetchReferralLinkInfo),
    takeEvery(actions.createReferralLink, submitReferralLink),
    takeEvery(actions.maybeUpdateReferralLink, maybeUpdateReferralLinkSubmission),
  ]);
}
