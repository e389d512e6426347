import type {PendingOperation} from './actions';
import type {SignedPurchase} from './signedPurchases';

/**
 * The version of the format in which operations are stored. Increase it after a change that another version of
 * the app would misread, and convert the older format in `requireKnownFormat`. Updates can be rolled back, so an
 * older version of the app may find a newer format.
 */
const FORMAT_VERSION = 1;

/**
 * The user's operations as they are stored on the phone. Both lists are written together, because a purchase
 * moves from the first to the second when its loan is signed.
 */
export interface StoredOperations {
  version: number;
  operations: PendingOperation[];
  purchases: SignedPurchase[];
}

export const toStored = (
  operations: PendingOperation[],
  purchases: SignedPurchase[],
): StoredOperations => ({version: FORMAT_VERSION, operations, purchases});

/**
 * Returns stored operations if this version of the app knows their format. Otherwise, throws if one of them may
 * be unfinished. So every future format has to keep `operations`, `purchases` and `hasCard`.
 */
export function requireKnownFormat(stored: StoredOperations): StoredOperations {
  const {version, operations, purchases} = stored;
  if (version === FORMAT_VERSION) {
    return stored;
  }
  if (operations.length > 0 || !purchases.every(({hasCard}) => hasCard)) {
    throw new Error(`Stored operations have the unknown format ${version}`);
  }
  return toStored([], []);
}
