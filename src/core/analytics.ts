import {createAction} from '@reduxjs/toolkit';
import type {AnalyticsEvents, RequestEnd} from '#/core/analyticsEvents';

type EventName = keyof AnalyticsEvents;

/**
 * The names of the events that can be sent with `Properties`. If that is undefined, the names of the events
 * that can be sent without properties.
 */
export type EventNameWith<Properties> = {
  [Name in EventName]: Properties extends Extract<AnalyticsEvents[Name], Properties> ? Name : never;
}[EventName];

export type PlainEventName = EventNameWith<undefined>;
export type RequestEventName = EventNameWith<RequestEnd>;

type EventOf<Name extends EventName> = undefined extends AnalyticsEvents[Name]
  ? {name: Name; params?: AnalyticsEvents[Name]}
  : {name: Name; params: AnalyticsEvents[Name]};

export type AnalyticsEvent =
  | {[Name in EventName]: EventOf<Name>}[EventName]
  // Needed if the type of `name` is a union of more than 25 event names: TypeScript can't compare it with the
  // type above.
  | {name: PlainEventName; params?: undefined}
  | {name: RequestEventName; params: RequestEnd};

/** Dispatch this action to send an event to analytics. */
export const emitAnalyticEventAction = createAction<AnalyticsEvent>(
  'analytics/EMIT_ANALYTIC_EVENT',
);

export interface MarketplaceInteraction {
  eventType: 'View' | 'Purchase';
  userId: string;
  itemId: string;
  /** The products that were shown to the user, in the order in which each first appeared. */
  impressions?: readonly string[];
}

/** Reports which products a user views and buys, so that the shop can recommend others. */
export const emitMarketplaceInteractionEventAction = createAction<MarketplaceInteraction>(
  'analytics/EMIT_PERSONALIZE_INTERACTION_EVENT',
);
