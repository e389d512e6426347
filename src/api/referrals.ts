import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  GET_REFERRAL_LINK_INFO,
  GET_REFERRALS_PROGRAM_INFO,
  GET_REFERRALS_V2_PROGRAM_INFO,
  GET_WAITLIST_REFERRAL_PROGRAM_INFO,
  MAYBE_UPDATE_REFERRAL_LINK_SUBMISSION,
  PROCESS_CASH_REWARD,
  REMIND_REFERRALS,
  SANDBOX_ADDRESS_BOOK,
  SUBMIT_REFERRAL_LINK,
  USER_ACCOUNT_REFERRALS,
  USER_CONTACTS,
} from '#/api/endpoints';
import {
  referralContacts,
  referralInvitation,
  referralLinkInfo,
  referralsProgramme,
  referralsProgrammeV2,
  waitListProgramme,
} from '#/api/responseDefaults';
import type {
  CashRewardRequest,
  DeviceContact,
  ReferralContactRecord,
  ReferralLinkUpdate,
  RewardSucceededInfo,
} from '#/api/types/referrals';
import type {PhoneNumber} from '#/api/types/session';
import type {AddressBookEntry} from '#/platform/contacts';

export const createUserReferral = (referredPhoneNumber: PhoneNumber) =>
  withDefaults(
    referralInvitation,
    TavuApiClient.post(USER_ACCOUNT_REFERRALS, {referredPhoneNumber}, 'CREATE_USER_REFERRALS'),
  );

export const remindReferral = (referredPhoneNumber: PhoneNumber) =>
  TavuApiClient.post(REMIND_REFERRALS, {referredPhoneNumber}, 'REMIND_REFERRAL');

/** Fetches a made-up address book from the sandbox, because browsers have none. */
export const getSandboxAddressBook = () =>
  TavuApiClient.get<AddressBookEntry[]>(SANDBOX_ADDRESS_BOOK);

/** Sends a batch of at most 3,500 contacts from the address book. The first batch has the number 1. */
export const createUserContacts = (contacts: DeviceContact[], batch: number) =>
  withDefaults<ReferralContactRecord[]>(
    referralContacts,
    TavuApiClient.post(USER_CONTACTS, {contacts, batch}, 'CREATE_USER_CONTACTS'),
  );

export const processCashReward = (request: CashRewardRequest) =>
  TavuApiClient.post<RewardSucceededInfo>(PROCESS_CASH_REWARD, request, 'PROCESS_CASH_REWARD');

export const getReferralsProgramInfo = () =>
  withDefaults(
    referralsProgramme,
    shortTimeout.get(GET_REFERRALS_PROGRAM_INFO, undefined, 'GET_REFERRALS_PROGRAM_INFO'),
  );

export const getReferralsV2ProgramInfo = () =>
  withDefaults(
    referralsProgrammeV2,
    shortTimeout.get(GET_REFERRALS_V2_PROGRAM_INFO, undefined, 'GET_REFERRALS_V2_PROGRAM_INFO'),
  );

export const getWaitListReferralProgramInfo = () =>
  withDefaults(
    waitListProgramme,
    shortTimeout.get(
      GET_WAITLIST_REFERRAL_PROGRAM_INFO,
      undefined,
      'GET_WAITLIST_REFERRAL_PROGRAM_INFO',
    ),
  );

export const getReferralLinkInfo = () =>
  withDefaults(
    referralLinkInfo,
    shortTimeout.get(GET_REFERRAL_LINK_INFO, undefined, 'GET_REFERRAL_LINK_INFO'),
  );

export const submitReferralLink = (referrerUuid: string) =>
  TavuApiClient.post(SUBMIT_REFERRAL_LINK, {referrerUuid}, 'SUBMIT_REFERRAL_LINK');

export const maybeUpdateReferralLinkSubmission = (update: ReferralLinkUpdate) =>
  TavuApiClient.put(
    MAYBE_UPDATE_REFERRAL_LINK_SUBMISSION,
    update,
    'UPDATE_REFERRAL_LINK_SUBMISSION',
  );
