import {createAction} from '@reduxjs/toolkit';

/** Dispatched when the app returns to the foreground. */
export const cameToFront = createAction('app/CAME_TO_FRONT');
