export interface PersonalisationEvent {
  userId: string;
  sessionId: string;
  event: {
    eventId: string;
    eventType: string;
    /** A record, as JSON text. */
    properties: string;
    impression?: string[];
    sentAt: Date;
  };
}

export interface StreamEntry {
  partitionKey: string;
  data: Record<string, unknown>;
}

/** The cloud services that learn which products people like. Not in a browser. */
export const cloudServices = {
  async sendPersonalisationEvent(_event: PersonalisationEvent): Promise<void> {},
  /** Puts an entry in the queue of the analytics stream. */
  recordStreamEntry(_entry: StreamEntry) {},
};
