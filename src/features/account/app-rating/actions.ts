import {createAction} from '@reduxjs/toolkit';

/** Asks the user to rate the app in the store, at the back end's request. */
export const rateAction = createAction('appRating/RATE');
