import {createReducer} from '@reduxjs/toolkit';
import type {
  ReferralContactRecord,
  ReferralLinkInfo,
  ReferralsProgramInfo,
  ReferralsV2ProgramInfo,
  WaitListReferralProgramInfo,
} from '#/api/types/referrals';
import {countRequests, type RequestCount} from '#/core/countRequests';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';

interface ReferralState extends RequestCount {
  /** The contacts whom the user can invite. */
  contacts: ReferralContactRecord[];
  /** The friends invited since the app was started, oldest first. */
  referrals: actions.ReferralRecord[];
  error: string;
  remindedReferralName: string | null;
  /** Whether an invitation or a reminder is being sent. */
  isAwaitingRemindNetworkRequest: boolean;
  lastDeviceContactsFetch: number | null;
  programInfo: ReferralsProgramInfo | null;
  programInfoV2: ReferralsV2ProgramInfo | null;
  waitListProgramInfo: WaitListReferralProgramInfo | null;
  referralLinkInfo: ReferralLinkInfo | null;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    programme: true;
    programmeV2: true;
    referralLink: true;
    waitlistProgramme: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    referral: ReferralState;
  }
}

const initialState: ReferralState = {
  contacts: [],
  referrals: [],
  error: '',
  remindedReferralName: null,
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  isAwaitingRemindNetworkRequest: false,
  lastDeviceContactsFetch: null,
  programInfo: null,
  programInfoV2: null,
  waitListProgramInfo: null,
  referralLinkInfo: null,
};

export const referralReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setErrorMessage, setField('error'))
    .addCase(actions.clearErrorMessage, setFieldTo('error', ''))
    .addCase(actions.startBlockingNetworkRequest, state => countRequests(state, 1))
    .addCase(actions.finishBlockingNetworkRequest, state => countRequests(state, -1))
    .addCase(actions.startRemindBlockingNetworkRequest, state => {
      state.isAwaitingRemindNetworkRequest = true;
    })
    .addCase(actions.finishRemindBlockingNetworkRequest, state => {
      state.isAwaitingRemindNetworkRequest = false;
    })
    .addCase(actions.setReferral, (state, {payload}) => {
      state.referrals.push(payload);
    })
    .addCase(actions.remindedReferralNameAction, setField('remindedReferralName'))
    .addCase(actions.setRawContacts, (state, {payload}) => {
      state.contacts = payload.contacts;
    })
    .addCase(actions.setContacts, (state, {payload}) => {
      state.contacts = payload.contacts;
    })
    .addCase(actions.setLastDeviceContactsFetch, setField('lastDeviceContactsFetch'))
    .addCase(actions.setReferralsProgramInfo, updateField('programInfo'))
    .addCase(actions.setReferralsV2ProgramInfo, updateField('programInfoV2'))
    .addCase(actions.setWaitListProgramInfo, updateField('waitListProgramInfo'))
    .addCase(actions.setReferralLinkInfo, updateField('referralLinkInfo'));
});
