import {createAction} from '@reduxjs/toolkit';
import type {
  ReferralContactRecord,
  ReferralLinkInfo,
  ReferralLinkUpdate,
  ReferralsProgramInfo,
  ReferralsV2ProgramInfo,
  WaitListReferralProgramInfo,
} from '#/api/types/referrals';
import type {PhoneNumber} from '#/api/types/session';

/** Someone invited since the app was started. */
export interface ReferralRecord extends ReferralContactRecord {
  /** Whether to show no message about the invitation, since the chat app opens anyway. */
  skipSms: boolean;
  country: 'US' | 'MX';
}

export interface RemindReferralRequest {
  referredPhoneNumber: PhoneNumber;
  /** The name of the friend to remind. */
  name: string;
}

// Requests: the saga answers them.
/** Reads the address book for the first time, then opens a list of it. */
export const getContacts = createAction<{
  firstContactsFetch: true;
  nextRouteName: 'Referrals' | 'ReferralsV2';
}>('referral/GET_CONTACTS');
/** The same for somebody on the waitlist. */
export const getWaitlistContacts = createAction('referral/GET_WAITLIST_CONTACTS');
/** Brings a list that is open already up to date. */
export const getDeviceContacts = createAction<{firstContactsFetch: false}>(
  'referral/GET_DEVICE_CONTACTS',
);
export const addReferral = createAction<ReferralRecord>('referral/ADD_REFERRAL');
export const remindReferralAction = createAction<RemindReferralRequest>('referral/REMIND_REFERRAL');
/** Quietly where nobody waits for what the programme offers, or can do without. */
export const getReferralsProgramInfo = createAction<'quietly' | undefined>(
  'referral/GET_REFERRALS_PROGRAM_INFO',
);
export const getReferralsV2ProgramInfo = createAction<'quietly' | undefined>(
  'referral/GET_REFERRALS_V2_PROGRAM_INFO',
);
/** Asks what the programme offers, in the version that the person takes part in. */
export const getProgramme = (hasReferralsV2: boolean) =>
  hasReferralsV2 ? getReferralsV2ProgramInfo() : getReferralsProgramInfo();
export const getWaitListReferralProgramInfo = createAction(
  'referral/GET_WAITLIST_REFERRAL_PROGRAM_INFO',
);
export const getReferralLinkInfo = createAction('referral/GET_REFERRAL_LINK_INFO');
/** Somebody has opened the link of a friend. */
export const createReferralLink = createAction<{referrerUuid: string}>(
  'referral/CREATE_REFERRAL_LINK',
);
/** If a new user came through a friend's link, adds their name and number to it. */
export const maybeUpdateReferralLink = createAction<ReferralLinkUpdate>(
  'referral/UPDATE_REFERRAL_LINK',
);

// What the slice keeps.
export const startBlockingNetworkRequest = createAction('referral/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('referral/NETWORK_REQUEST_FINISH');
export const startRemindBlockingNetworkRequest = createAction(
  'referral/REMIND_NETWORK_REQUEST_START',
);
export const finishRemindBlockingNetworkRequest = createAction(
  'referral/REMIND_NETWORK_REQUEST_FINISH',
);
export const setErrorMessage = createAction<string>('referral/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('referral/CLEAR_ERROR_MESSAGE');
export const setReferral = createAction<ReferralRecord>('referral/SET_REFERRAL');
/** Who was reminded. Empty once the user has been told. */
export const remindedReferralNameAction = createAction<string>('referral/REMIND_REFERRAL_SUCCESS');
/** The contacts as the phone has them, before the back end has said anything of them. */
export const setRawContacts = createAction<{contacts: ReferralContactRecord[]}>(
  'referral/SET_RAW_CONTACTS',
);
export const setContacts = createAction<{contacts: ReferralContactRecord[]}>(
  'referral/SET_CONTACTS',
);
/** When the address book was read. Null after a read that failed. */
export const setLastDeviceContactsFetch = createAction<number | null>(
  'referral/SET_LAST_DEVICE_CONTACTS_FETCH',
);
export const setReferralsProgramInfo = createAction<ReferralsProgramInfo>(
  'referral/SET_REFERRALS_PROGRAM_INFO',
);
export const setReferralsV2ProgramInfo = createAction<ReferralsV2ProgramInfo>(
  'referral/SET_REFERRALS_V2_PROGRAM_INFO',
);
export const setWaitListProgramInfo = createAction<WaitListReferralProgramInfo>(
  'referral/SET_WAITLIST_PROGRAM_INFO',
);
export const setReferralLinkInfo = createAction<ReferralLinkInfo>(
  'referral/SET_REFERRAL_LINK_INFO',
);
