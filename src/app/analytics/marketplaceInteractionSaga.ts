import type {PayloadAction} from '@reduxjs/toolkit';
import {emitMarketplaceInteractionEventAction, type MarketplaceInteraction} from '#/core/analytics';
import {call, takeEvery} from '#/core/effects';
import {cloudServices} from '#/platform/cloudServices';

const PERSONALIZE_MAX_IMPRESSIONS = 25;

function* handleMarketplaceInteractionEvent({payload}: PayloadAction<MarketplaceInteraction>) {
  const {eventType, userId, itemId} = payload;
  const now = Date.now();
  const eventId = `${userId}|${itemId}|${now}`;
  const impressions = (payload.impressions ?? []).slice(-PERSONALIZE_MAX_IMPRESSIONS);
  yield* call(cloudServices.sendPersonalisationEvent, {
    userId,
    sessionId: userId,
    event: {
      eventId,
      eventType,
      properties: JSON.stringify({itemId}),
      ...(impressions.length > 0 && {impression: impressions}),
      sentAt: new Date(now),
    },
  });
  cloudServices.recordStreamEntry({
    partitionKey: 'MarketplaceInteractionEvent',
    data: {
      name: 'MarketplaceInteractionEvent',
      params: {eventId, eventType, userId, itemId, impressions, sentAt: now},
    },
  });
}

export function* marketplaceInteractionSaga() {
  yield* takeEvery(emitMarketplaceInteractionEventAction, handleMarketplaceInteractionEvent);
}
