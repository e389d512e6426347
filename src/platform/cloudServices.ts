export interface PersonalisationEvent {
  userId: string;
  sessionId: string;
  event: {
    eventId: string;
    eventType: string;
    /** Further details of the event, as JSON text. */
    properties: string;
    impression?: string[];
    sentAt: Date;
  };
}

export interface StreamEntry {
  partitionKey: string;
  data: Record<string, unknown>;
}

/**
 * Sends events to the services that recommend products and analyse how products are viewed. Does nothing in a
 * browser.
 */
export const cloudServices = {
  async sendPersonalisationEvent(_event: PersonalisationEvent): Promise<void> {},
  /** Adds an entry to the queue for the analytics stream. */
  recordStreamEntry(_entry: StreamEntry) {},
};
