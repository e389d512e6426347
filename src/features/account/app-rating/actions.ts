import {createAction} from '@reduxjs/toolkit';

/** Asks the person to rate the app in the store, as the back end wants it. */
export const rateAction = createAction('appRating/RATE');
/** Tells the back end to wish for no rating, without asking for one. */
export const hideAppRatingPromptAction = createAction('appRating/HIDE_APP_RATING_PROMPT');
