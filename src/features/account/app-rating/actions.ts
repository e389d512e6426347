import {createAction} from '@reduxjs/toolkit';

/** Asks the person to rate the app in the store, as the back end wants it. */
export const rateAction = createAction('appRating/RATE');
