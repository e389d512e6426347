import * as api from '#/api/referrals';
import {apiSaga, fetchRecord, requireResponse, storeResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, put, takeEvery, takeLeading} from '#/core/effects';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {translate} from '#/localisation/i18n';
import {openAddress} from '#/platform/openAddress';
import * as actions from './actions';
import {getFullDigits} from './addressBook';
import {contactsSaga, showMessage} from './contactsSaga';
import {linkSubmissionSaga} from './link/linkSubmissionSaga';
import {fetchFirstVersion, fetchSecondVersion, PROGRAMME_RECORDS} from './programme';

const CHAT_ADDRESS = 'https://wa.me';

const remindLoadingFlag = [
  actions.startRemindBlockingNetworkRequest,
  actions.finishRemindBlockingNetworkRequest,
] as const;

function openChat({phoneNumber}: actions.ReferralRecord, message: string) {
  const text = encodeURIComponent(message).replaceAll('%20', '+');
  openAddress(`${CHAT_ADDRESS}/${getFullDigits(phoneNumber)}?text=${text}`).catch(() =>
    showErrorToast({title: translate('referral_chat_not_opened')}),
  );
}

/** Invites a contact. For some contacts, a chat opens with a message that the user has to send. */
const submitReferral = ({payload: referral}: ReturnType<typeof actions.addReferral>) =>
  withLoadingFlag(
    remindLoadingFlag,
    function* () {
      const {phoneNumber: number, country: countryIso2, skipSms, title} = referral;
      const {shouldTriggerWhatsappMessage, message} = yield* invalidateAfter(
        PROGRAMME_RECORDS,
        () => requireResponse(api.createUserReferral, {number, countryIso2}),
      );
      if (shouldTriggerWhatsappMessage) {
        openChat(referral, message);
      }
      yield* put(actions.setReferral(referral));
      if (!skipSms) {
        const referralName = title?.trim() || number;
        showSuccessToast({
          title: translate('referral_screen_success_notification', {referralName}),
        });
      }
    },
    showMessage,
  );

const remindReferral = ({
  payload: {referredPhoneNumber, name},
}: ReturnType<typeof actions.remindReferralAction>) =>
  withLoadingFlag(
    remindLoadingFlag,
    function* () {
      yield* invalidateAfter(PROGRAMME_RECORDS, () =>
        apiSaga(api.remindReferral, referredPhoneNumber),
      );
      yield* put(actions.remindedReferralNameAction(name));
    },
    showMessage,
  );

const fetchWaitListProgramme = () =>
  storeResponse(actions.setWaitListProgramInfo, api.getWaitListReferralProgramInfo);

const fetchReferralLink = () => storeResponse(actions.setReferralLinkInfo, api.getReferralLinkInfo);

export function* referralSaga() {
  yield* all([
    contactsSaga(),
    linkSubmissionSaga(),
    takeLeading(actions.addReferral, submitReferral),
    takeLeading(actions.remindReferralAction, remindReferral),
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
