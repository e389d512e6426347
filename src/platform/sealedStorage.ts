const kept = new Map<string, string>();

/**
 * For secrets that outlive the session of their owner. Whoever uses a browser next could read them
 * there, so it keeps them no longer than its page.
 */
export const sealedStorage = {
  async getItem(key: string): Promise<string | null> {
    return kept.get(key) ?? null;
  },
  async setItem(key: string, value: string) {
    kept.set(key, value);
  },
};
