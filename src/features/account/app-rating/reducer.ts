import {createReducer} from '@reduxjs/toolkit';

interface AppRatingState {
  isShowingPrompt: boolean;
}

declare module '#/core/state' {
  interface RootState {
    appRating: AppRatingState;
  }
}

const initialState: AppRatingState = {isShowingPrompt: true};

/** The back end decides when to ask for a rating, so nothing changes this. */
export const appRatingReducer = createReducer(initialState, () => {});
