/** Excludes a cost of 20 or more: only damaged hashes have it, and comparing one would take minutes. */
const BCRYPT_HASH = /^\$2[aby](\$(?:0[4-9]|1\d)\$[./A-Za-z\d]{53})$/;

/**
 * Replaces the prefix of a bcrypt hash with the oldest of the three, which are equivalent, because every
 * implementation can read that one. Throws if the hash is damaged.
 */
export function normalisePinHash(hash: string): string {
  const rest = BCRYPT_HASH.exec(hash)?.[1];
  if (!rest) {
    throw new Error('The PIN hash is damaged');
  }
  return `$2a${rest}`;
}
