const values = new Map<string, string>();

/**
 * Stores secrets that are still needed after a logout. In a browser they are deleted when the page
 * is closed, because the browser's next user could read them.
 */
export const sealedStorage = {
  async getItem(key: string): Promise<string | null> {
    return values.get(key) ?? null;
  },
  async setItem(key: string, value: string) {
    values.set(key, value);
  },
};
