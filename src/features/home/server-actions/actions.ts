import {createAction} from '@reduxjs/toolkit';

/** A press on a button from the back end that no component handles itself. */
export const clickedServerDrivenCta = createAction<{type: string; payload?: string | null}>(
  'serverDrivenCta/CLICKED_CTA',
);
