/**
 * Matches bcrypt hashes. Excludes a cost of 20 or more, with which comparing a PIN would take minutes. Only
 * damaged hashes have such a cost.
 */
const BCRYPT_HASH = /^\$2[aby](\$(?:0[4-9]|1\d)\$[./A-Za-z\d]{53})$/;

/**
 * Changes the prefix of a bcrypt hash to "$2a". It means the same as "$2b" and "$2y", and every
 * implementation can read it. Throws if the hash is damaged.
 */
export function normalisePinHash(hash: string): string {
  const rest = BCRYPT_HASH.exec(hash)?.[1];
  if (!rest) {
    throw new Error('The PIN hash is damaged');
  }
  return `$2a${rest}`;
}
