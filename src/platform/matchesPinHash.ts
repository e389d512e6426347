/** Compares a PIN with its bcrypt hash, in steps that leave the screen alive. */
export async function matchesPinHash(pin: string, hash: string): Promise<boolean> {
  const {compare} = await import('bcryptjs');
  return compare(pin, hash);
}
