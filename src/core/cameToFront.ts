import {createAction} from '@reduxjs/toolkit';

/** The app is in the foreground again. */
export const cameToFront = createAction('app/CAME_TO_FRONT');
