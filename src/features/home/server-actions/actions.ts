import {createAction} from '@reduxjs/toolkit';

/** A press on a button whose meaning the back end decides, where no component takes care of it. */
export const clickedServerDrivenCta = createAction<{type: string; payload?: string | null}>(
  'serverDrivenCta/CLICKED_CTA',
);
