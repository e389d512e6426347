import {createAction} from '@reduxjs/toolkit';

/**
 * Clears and refetches all data. Dispatched after a screen has crashed, because the data may be the cause.
 */
export const restartedAfterCrash = createAction('auth/STARTED_ANEW');
