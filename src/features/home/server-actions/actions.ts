import {createAction} from '@reduxjs/toolkit';
import type {ServerAction} from '#/api/types/serverAction';

/** A press on a button from the back end that no component handles itself. No screen has one yet. */
export const clickedServerDrivenCta = createAction<ServerAction>('serverDrivenCta/CLICKED_CTA');
