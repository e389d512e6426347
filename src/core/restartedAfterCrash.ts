import {createAction} from '@reduxjs/toolkit';

/** Clears and refetches all data, after a screen has crashed while rendering it. */
export const restartedAfterCrash = createAction('auth/STARTED_ANEW');
