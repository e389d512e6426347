import {createReducer} from '@reduxjs/toolkit';
import type {ApiError} from '#/api/errors';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {getToday} from '#/localisation/dateFormatter';
import * as actions from './actions';

interface BootstrapState {
  isLoading: boolean;
  /** When the latest successful response arrived. */
  lastUpdated: number | null;
  /** The day in Mexico on which the payload arrived. On the next day, due dates have to be checked again. */
  day: string;
  payload: BootstrapPayload | null;
  error: ApiError | null;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    bootstrap: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    bootstrap: BootstrapState;
  }
}

const initialState: BootstrapState = {
  isLoading: false,
  lastUpdated: null,
  day: '',
  payload: null,
  error: null,
};

export const bootstrapReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.startedBootstrapRequest, state => ({...state, isLoading: true}))
    .addCase(actions.gotBootstrapResponse, (state, {payload}) => ({
      isLoading: false,
      lastUpdated: Date.now(),
      day: getToday(),
      payload: reuseUnchangedParts(state.payload, payload),
      error: null,
    }))
    .addCase(actions.bootstrapError, (state, {payload}) => ({
      ...state,
      isLoading: false,
      error: payload,
    }))
    .addCase(actions.updateCurrentAppTheme, (state, {payload}) =>
      state.payload ? {...state, payload: {...state.payload, appTheme: payload}} : state,
    );
});
