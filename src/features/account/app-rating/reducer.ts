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

/** No action changes this slice, because the back end decides when to prompt for a rating. */
export const appRatingReducer = createReducer(initialState, () => {});
