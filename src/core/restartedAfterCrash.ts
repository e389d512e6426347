import {createAction} from '@reduxjs/toolkit';

/** Drops all fetched data and loads it again, after a screen failed to render it. */
export const restartedAfterCrash = createAction('auth/STARTED_ANEW');
