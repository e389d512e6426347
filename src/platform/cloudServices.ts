export interface PersonalisationEvent {
  userId: string;
  sessionId: string;
  event: {
    eventId: string;
    eventType: string;
    /** An object, as JSON text. */
    properties: string;
    impression?: string[];
    sentAt: Date;
  };
}

export interface StreamEntry {
  partitionKey: string;
  data: Record<string, unknown>;
}

/** The services that learn from product views what to recommend. Do nothing in a browser. */
export const cloudServices = {
  async sendPersonalisationEvent(_event: PersonalisationEvent): Promise<void> {},
  /** Adds an entry to the queue of the analytics stream. */
  recordStreamEntry(_entry: StreamEntry) {},
};
