import type {ActionCreatorWithPayload} from '@reduxjs/toolkit';
import * as api from '#/api/referrals';
import {apiSaga, fetchRecord, requireResponse, storeResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, call, delay, put, takeEvery} from '#/core/effects';
import {isInFront, type Screen} from '#/core/navigation';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {formatPhoneNumber} from '#/localisation/phoneNumber';
import {openAddress} from '#/platform/openAddress';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';
import {getFullDigits} from './addressBook';
import {contactsSaga} from './contactsSaga';
import {linkSubmissionSaga} from './link/linkSubmissionSaga';
import {fetchFirstVersion, fetchSecondVersion, PROGRAMME_RECORDS} from './programme';

const CHAT_ADDRESS = 'https://wa.me';
const PRESS_INTERVAL_MS = 500;

const remindLoadingFlag = [
  actions.startRemindBlockingNetworkRequest,
  actions.finishRemindBlockingNetworkRequest,
] as const;

const writeToFriend = (work: (screen: Screen) => Generator) =>
  carryOut({loadingFlag: remindLoadingFlag, setMessage: actions.setErrorMessage}, work);

function openChat({phoneNumber}: actions.ReferralRecord, message: string) {
  const text = encodeURIComponent(message).replaceAll('%20', '+');
  openAddress(`${CHAT_ADDRESS}/${getFullDigits(phoneNumber)}?text=${text}`).catch(() =>
    showErrorToast({title: translate('referral_chat_not_opened')}),
  );
}

/**
 * Invites a contact. For some contacts, a chat opens with a message that the user has to send. If the user
 * has left the screen, a toast says instead that the invitation is unsent.
 */
function* submitReferral(referral: actions.ReferralRecord) {
  const {phoneNumber, country: countryIso2, skipSms, title} = referral;
  const referralName = title?.trim() || formatPhoneNumber(phoneNumber);
  yield* writeToFriend(function* (screen) {
    const {shouldTriggerWhatsappMessage: mustOpenChat, message} = yield* invalidateAfter(
      PROGRAMME_RECORDS,
      () => requireResponse(api.createUserReferral, {number: phoneNumber, countryIso2}),
    );
    yield* put(actions.setReferral(referral));
    if (mustOpenChat && !isInFront(screen)) {
      showErrorToast({
        title: translate('referral_unsent', {0: referralName}),
        text: translate('referral_unsent_description'),
      });
      return;
    }
    if (mustOpenChat) {
      openChat(referral, message);
    }
    // A repeated invitation that opens a chat needs no toast.
    if (!(skipSms && mustOpenChat)) {
      showSuccessToast({
        title: translate('referral_screen_success_notification', {referralName}),
      });
    }
  });
}

const remindReferral = ({referredPhoneNumber, name}: actions.RemindReferralRequest) =>
  writeToFriend(function* () {
    yield* invalidateAfter(PROGRAMME_RECORDS, () =>
      apiSaga(api.remindReferral, referredPhoneNumber),
    );
    yield* put(actions.remindedReferralNameAction(name));
  });

/** Runs the worker for each contact that the user presses, but ignores a second press on the same contact. */
function* takeOncePerContact<Request>(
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
      yield* delay(PRESS_INTERVAL_MS);
    } finally {
      busyNumbers.delete(phoneNumber);
    }
  });
}

const fetchWaitListProgramme = () =>
  storeResponse(actions.setWaitListProgramInfo, api.getWaitListReferralProgramInfo);

const fetchReferralLink = () => storeResponse(actions.setReferralLinkInfo, api.getReferralLinkInfo);

export function* referralSaga() {
  yield* all([
    contactsSaga(),
    linkSubmissionSaga(),
    takeOncePerContact(actions.addReferral, ({phoneNumber}) => phoneNumber, submitReferral),
    takeOncePerContact(
      actions.remindReferralAction,
      ({referredPhoneNumber}) => referredPhoneNumber.number,
      remindReferral,
    ),
    takeEvery(actions.getReferralsProgramInfo, request =>
      fetchRecord('programme', fetchFirstVersion, request),
    ),
    takeEvery(actions.getReferralsV2ProgramInfo, request =>
      fetchRecord('programmeV2', fetchSecondVersion, request),
    ),
    takeEvery(actions.getWaitListReferralProgramInfo, request =>
      fetchRecord('waitlistProgramme', fetchWaitListProgramme, request),
    ),
    takeEvery(actions.getReferralLinkInfo, request =>
      fetchRecord('referralLink', fetchReferralLink, request),
    ),
  ]);
}
