import {createAction} from '@reduxjs/toolkit';

/** The person has come back to the app from another one. */
export const cameToFront = createAction('app/CAME_TO_FRONT');
