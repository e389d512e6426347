import type {Action, ActionCreatorWithPayload} from '@reduxjs/toolkit';
import {parsePhoneNumberFromString} from 'libphonenumber-js/min';
import * as api from '#/api/referrals';
import {apiSaga, reportUnlessApiError, requireAnswer} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {all, call, delay, put, takeEvery, takeLatest} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import {showErrorToast} from '#/core/toasts';
import {whileMarked} from '#/core/whileMarked';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import * as actions from './actions';
import {clearnPhoneNumber} from './addressBook';
import {contactsSaga} from './contactsSaga';
import {carryOut, whileLoading} from './requests';

const CHAT_ADDRESS = 'https://wa.me';
const PRESSES_APART_MS = 500;

const reminding = [
  actions.startRemindBlockingNetworkRequest,
  actions.finishRemindBlockingNetworkRequest,
] as const;

const whileReminding = (work: () => Generator) => whileMarked(reminding, () => carryOut(work));

/** Chat links need the full number, digits only. Address books often omit the country code. */
const getChatNumber = ({phoneNumber, country}: actions.ReferralRecord) =>
  clearnPhoneNumber(parsePhoneNumberFromString(phoneNumber, country)?.number ?? phoneNumber);

function openChat(referral: actions.ReferralRecord, message: string) {
  const text = encodeURIComponent(message).replaceAll('%20', '+');
  openAddress(`${CHAT_ADDRESS}/${getChatNumber(referral)}?text=${text}`).catch(() =>
    showErrorToast({title: translate('referral_chat_not_opened')}),
  );
}

/**
 * Invites a contact. If the invitation is a message from the user, they have to send it themselves.
 * So if they have left the screen, nobody counts as invited.
 */
const submitReferral = (referral: actions.ReferralRecord) =>
  whileReminding(function* () {
    const screen = getCurrentScreen();
    const {shouldTriggerWhatsappMessage, message} = yield* requireAnswer(api.createUserReferral, {
      number: referral.phoneNumber,
      countryIso2: referral.country,
    });
    if (shouldTriggerWhatsappMessage) {
      if (!isInFront(screen)) {
        return;
      }
      openChat(referral, message);
    }
    yield* put(actions.setReferral(referral));
  });

const remindReferral = ({referredPhoneNumber, name}: actions.RemindReferralRequest) =>
  whileReminding(function* () {
    yield* apiSaga(api.remindReferral, referredPhoneNumber);
    yield* put(actions.getReferralsV2ProgramInfo());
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

const fetchReferralsProgramInfo = fetchWith(
  api.getReferralsProgramInfo,
  actions.setReferralsProgramInfo,
);
const fetchReferralsV2ProgramInfo = fetchWith(
  api.getReferralsV2ProgramInfo,
  actions.setReferralsV2ProgramInfo,
);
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
    takeLatest(actions.getReferralsProgramInfo, fetchReferralsProgramInfo),
    takeLatest(actions.getReferralsV2ProgramInfo, fetchReferralsV2ProgramInfo),
    takeLatest(actions.getWaitListReferralProgramInfo, fetchWaitListReferralProgramInfo),
    takeLatest(actions.getReferralLinkInfo, fetchReferralLinkInfo),
    takeEvery(actions.createReferralLink, submitReferralLink),
    takeEvery(actions.maybeUpdateReferralLink, maybeUpdateReferralLinkSubmission),
  ]);
}
