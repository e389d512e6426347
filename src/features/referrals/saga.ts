import type {ActionCreatorWithPayload} from '@reduxjs/toolkit';
import * as api from '#/api/referrals';
import {apiSaga, reportUnlessApiError, requireResponse} from '#/api/requests';
import type {ReferralInvitation} from '#/api/types/referrals';
import {invalidateAfter} from '#/core/cachedRecords';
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
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {translate} from '#/localisation/i18n';
import {formatPhoneNumber} from '#/localisation/phoneNumber';
import {openAddress} from '#/platform/openAddress';
import {changeAndVerify} from '#/session/changeAndVerify';
import * as actions from './actions';
import {getFullDigits} from './addressBook';
import {contactsSaga} from './contactsSaga';
import {fetchFirstVersion, fetchProgramme, fetchSecondVersion, PROGRAMME} from './programme';
import {refresh, showMessage, whileLoading} from './requests';
import {getInvitedNumbers} from './selectors';

const CHAT_ADDRESS = 'https://wa.me';
const PRESSES_APART_MS = 500;

const reminding = [
  actions.startRemindBlockingNetworkRequest,
  actions.finishRemindBlockingNetworkRequest,
] as const;

const whileReminding = (work: () => Generator) => withLoadingFlag(reminding, work, showMessage);

function openChat({phoneNumber}: actions.ReferralRecord, message: string) {
  const text = encodeURIComponent(message).replaceAll('%20', '+');
  openAddress(`${CHAT_ADDRESS}/${getFullDigits(phoneNumber)}?text=${text}`).catch(() =>
    showErrorToast({title: translate('referral_chat_not_opened')}),
  );
}

/** Has the back end write to a friend. When no answer came, the programme tells whether it did. */
function* write(
  requestKey: string,
  ask: () => SagaGenerator<unknown>,
  isWritten: (invited: Set<string>) => boolean,
) {
  const isListed = function* () {
    yield* call(fetchProgramme);
    return isWritten(yield* select(getInvitedNumbers));
  };
  yield* changeAndVerify(requestKey, () => invalidateAfter(PROGRAMME, ask), isListed);
}

function* invite(referral: actions.ReferralRecord): SagaGenerator<ReferralInvitation | undefined> {
  const {phoneNumber: number, country: countryIso2, skipSms} = referral;
  let invitation: ReferralInvitation | undefined;
  const ask = function* () {
    invitation = yield* requireResponse(api.createUserReferral, {number, countryIso2});
  };
  // Whoever was invited before is listed already, and only gets what the person sends them.
  yield* skipSms
    ? ask()
    : write(`invite ${number}`, ask, invited => invited.has(getFullDigits(number)));
  return invitation;
}

const getName = ({phoneNumber, title}: actions.ReferralRecord) =>
  title?.trim() || formatPhoneNumber(phoneNumber);

/**
 * Invites a contact. If the invitation is a message from the user, they have to send it themselves.
 * So if they have left the screen, they hear that it is still to be sent.
 */
const submitReferral = (referral: actions.ReferralRecord) =>
  whileReminding(function* () {
    const screen = getCurrentScreen();
    const invitation = yield* call(invite, referral);
    if (!invitation) {
      showSuccessToast({
        title: translate('referral_invited', {0: getName(referral)}),
        text: translate('referral_invited_description'),
      });
      return;
    }
    if (invitation.shouldTriggerWhatsappMessage) {
      if (!isInFront(screen)) {
        showErrorToast({
          title: translate('referral_unsent', {0: getName(referral)}),
          text: translate('referral_unsent_description'),
        });
        return;
      }
      openChat(referral, invitation.message);
    } else if (referral.skipSms) {
      // The user expected a chat to open.
      showSuccessToast({title: translate('referral_sent', {0: getName(referral)})});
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

/** Fetches what a version of the programme offers. Quietly, it sets no busy mark and shows no error. */
const getVersion = (part: 'programInfo' | 'programInfoV2', fetch: () => Generator) =>
  function* ({payload}: {payload?: 'quietly'}) {
    if (payload !== 'quietly') {
      yield* refresh(part, fetch)();
      return;
    }
    try {
      yield* call(fetch);
    } catch (error) {
      reportUnlessApiError(error);
    }
  };

function* fetchWaitListReferralProgramInfo() {
  const programme = yield* requireResponse(api.getWaitListReferralProgramInfo);
  yield* put(actions.setWaitListProgramInfo(programme));
}

function* fetchReferralLinkInfo() {
  yield* put(actions.setReferralLinkInfo(yield* requireResponse(api.getReferralLinkInfo)));
}

/** Tells the back end whose link the user has come through. Errors aren't shown. */
const tellQuietly = (tell: () => Generator) => whileLoading(tell, reportUnlessApiError);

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
    takeEvery(actions.getReferralsProgramInfo, getVersion('programInfo', fetchFirstVersion)),
    takeEvery(actions.getReferralsV2ProgramInfo, getVersion('programInfoV2', fetchSecondVersion)),
    takeLatest(
      actions.getWaitListReferralProgramInfo,
      refresh('waitListProgramInfo', fetchWaitListReferralProgramInfo),
    ),
    takeLatest(actions.getReferralLinkInfo, refresh('referralLinkInfo', fetchReferralLinkInfo)),
    takeEvery(actions.createReferralLink, submitReferralLink),
    takeEvery(actions.maybeUpdateReferralLink, maybeUpdateReferralLinkSubmission),
  ]);
}
