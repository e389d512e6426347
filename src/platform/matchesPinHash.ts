import {compare} from 'bcryptjs';

/** Compares a PIN with its bcrypt hash, in steps that leave the screen alive. */
export const matchesPinHash = (pin: string, hash: string): Promise<boolean> => compare(pin, hash);
