import {createAction} from '@reduxjs/toolkit';
import type {ServerAction} from '#/api/types/serverAction';

/** Performs the action of a button from the back end. No component dispatches this yet. */
export const clickedServerDrivenCta = createAction<ServerAction>('serverDrivenCta/CLICKED_CTA');
