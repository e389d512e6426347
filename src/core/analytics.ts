import {createAction} from '@reduxjs/toolkit';

export interface AnalyticsEvent {
  name: string;
  params?: Record<string, unknown>;
}

/** Reports what the user did or what the back end answered. It sends nothing until dispatched. */
export const emitAnalyticEventAction = createAction<AnalyticsEvent>(
  'analytics/EMIT_ANALYTIC_EVENT',
);
