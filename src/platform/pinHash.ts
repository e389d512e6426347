/** A cost of 20 or more, which only a damaged hash has, would take minutes to compare. */
const BCRYPT_HASH = /^\$2[aby](\$(?:0[4-9]|1\d)\$[./A-Za-z\d]{53})$/;

/**
 * The three prefixes of bcrypt hashes are equivalent. Replaces them with the oldest, which every
 * implementation can read.
 */
export function readPinHash(hash: string): string {
  const rest = BCRYPT_HASH.exec(hash)?.[1];
  if (!rest) {
    throw new Error('The PIN hash is damaged');
  }
  return `$2a${rest}`;
}
