import {secureStorage} from '#/platform/secureStorage';
import {SPENT_SECRETS_KEY} from '#/session/auth/storageKeys';
import {hide} from '../under-way/hide';

/*
 * The back end takes a payment for an earlier one with the same amount and card, for some time, and
 * answers with that one's client secret. So the phone remembers with which ones something was paid.
 */

const MOST = 50;

/** What was paid since the app started. If the storage is full, the next payment brings them there. */
const latest: string[] = [];

async function readAll(): Promise<string[]> {
  try {
    const stored = JSON.parse((await secureStorage.getItem(SPENT_SECRETS_KEY)) ?? '[]');
    return [...new Set([...stored, ...latest])];
  } catch {
    return latest;
  }
}

/** Whether a payment was made with it before. */
export const isSpent = async (clientSecret: string): Promise<boolean> =>
  (await readAll()).includes(hide(clientSecret));

export async function noteSpent(clientSecret: string): Promise<void> {
  latest.push(hide(clientSecret));
  const all = (await readAll()).slice(-MOST);
  await secureStorage.setItem(SPENT_SECRETS_KEY, JSON.stringify(all)).catch(() => {});
}
