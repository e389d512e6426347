import {compare} from 'bcryptjs';
import {readPinHash} from './pinHash';

/** Compares a PIN with its bcrypt hash, in steps that leave the screen alive. */
export const matchesPinHash = async (pin: string, hash: string): Promise<boolean> =>
  compare(pin, readPinHash(hash));
