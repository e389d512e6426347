import {createAction} from '@reduxjs/toolkit';

export interface AnalyticsEvent {
  name: string;
  params?: Record<string, unknown>;
}

/** Reports what the user did or what the back end answered. It sends nothing until dispatched. */
export const emitAnalyticEventAction = createAction<AnalyticsEvent>(
  'analytics/EMIT_ANALYTIC_EVENT',
);

export interface MarketplaceInteraction {
  eventType: 'View' | 'Purchase';
  userId: string;
  itemId: string;
  /** The products shown so far, in the order in which each was first shown. */
  impressions?: readonly string[];
}

/** Reports what a user views and buys in the shop. Recommendations are based on it. */
export const emitMarketplaceInteractionEventAction = createAction<MarketplaceInteraction>(
  'analytics/EMIT_PERSONALIZE_INTERACTION_EVENT',
);
