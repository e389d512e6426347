import {createAction} from '@reduxjs/toolkit';

/** Asks the user to rate the app in the store, at the back end's request. */
export const rateAction = createAction('appRating/RATE');
/**
 * Tells the back end to wish for no rating, without asking for one. No screen dispatches this action
 * yet: notifications use `hideAppRating`.
 */
export const hideAppRatingPromptAction = createAction('appRating/HIDE_APP_RATING_PROMPT');
