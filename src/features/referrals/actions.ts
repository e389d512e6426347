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

/** A contact whom the user invites, or has invited since the app was started. */
export interface ReferralRecord extends ReferralContactRecord {
  /**
   * Whether the contact was invited before. If so, the chat app opens, but no toast reports a new invitation.
   */
  skipSms: boolean;
  country: 'US' | 'MX';
}

interface RemindReferralRequest {
  referredPhoneNumber: PhoneNumber;
  /** The friend's name. */
  name: string;
}

/** Reads the address book for the first time, then opens the list of contacts. */
export const getContacts = createAction<{
  firstContactsFetch: true;
  nextRouteName: 'Referrals' | 'ReferralsV2';
}>('referral/GET_CONTACTS');
/** Reads the address book for the first time, for a user on the waitlist. */
export const getWaitlistContacts = createAction('referral/GET_WAITLIST_CONTACTS');
/** Refreshes a list of contacts that is already open. */
export const getDeviceContacts = createAction<{firstContactsFetch: false}>(
  'referral/GET_DEVICE_CONTACTS',
);
export const addReferral = createAction<ReferralRecord>('referral/ADD_REFERRAL');
export const remindReferralAction = createAction<RemindReferralRequest>('referral/REMIND_REFERRAL');
/** Fetches the first version of the referral programme. */
export const getReferralsProgramInfo = createAction('referral/GET_REFERRALS_PROGRAM_INFO');
export const getReferralsV2ProgramInfo = createAction('referral/GET_REFERRALS_V2_PROGRAM_INFO');
/** Creates the action that fetches the user's version of the referral programme. */
export const getProgramme = (hasReferralsV2: boolean) =>
  hasReferralsV2 ? getReferralsV2ProgramInfo() : getReferralsProgramInfo();
export const getWaitListReferralProgramInfo = createAction(
  'referral/GET_WAITLIST_REFERRAL_PROGRAM_INFO',
);
export const getReferralLinkInfo = createAction('referral/GET_REFERRAL_LINK_INFO');
/** Dispatched when the user has opened a friend's referral link. */
export const createReferralLink = createAction<{referrerUuid: string}>(
  'referral/CREATE_REFERRAL_LINK',
);
/**
 * Sends the name and the phone number of a new user. If the user has come through a friend's link, the back
 * end adds them to that link.
 */
export const maybeUpdateReferralLink = createAction<ReferralLinkUpdate>(
  'referral/UPDATE_REFERRAL_LINK',
);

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
/** Stores the name of the friend who was reminded. Empty once a toast has reported the reminder. */
export const remindedReferralNameAction = createAction<string>('referral/REMIND_REFERRAL_SUCCESS');
/** Stores the contacts as read from the phone, before the back end has processed them. */
export const setRawContacts = createAction<{contacts: ReferralContactRecord[]}>(
  'referral/SET_RAW_CONTACTS',
);
export const setContacts = createAction<{contacts: ReferralContactRecord[]}>(
  'referral/SET_CONTACTS',
);
/** Stores the time at which the address book was read. Null if it may be read again immediately. */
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
