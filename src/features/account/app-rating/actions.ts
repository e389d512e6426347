import {createAction} from '@reduxjs/toolkit';

/** Shows the app store's rating dialog. Dispatched when the back end requests it. */
export const rateAction = createAction('appRating/RATE');
/**
 * Turns off the rating prompt without showing the app store's dialog. No screen dispatches this action yet.
 * Notifications dispatch `hideAppRating` instead.
 */
export const hideAppRatingPromptAction = createAction('appRating/HIDE_APP_RATING_PROMPT');
