import {createAction} from '@reduxjs/toolkit';

/** Shows the store's rating dialog. Dispatched when the back end requests it. */
export const rateAction = createAction('appRating/RATE');
/**
 * Turns off the rating prompt without showing the store's dialog. No screen dispatches this yet:
 * notifications use `hideAppRating`.
 */
export const hideAppRatingPromptAction = createAction('appRating/HIDE_APP_RATING_PROMPT');
