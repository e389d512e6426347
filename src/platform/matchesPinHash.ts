import {compare} from 'bcryptjs';
import {normalisePinHash} from './pinHash';

/** Compares a PIN with its bcrypt hash, in small steps that don't block the screen. */
export const matchesPinHash = async (pin: string, hash: string): Promise<boolean> =>
  compare(pin, normalisePinHash(hash));
