import {requireNativeModule} from 'expo';
import {normalisePinHash} from './pinHash';

interface PinHash {
  matches(pin: string, hash: string): Promise<boolean>;
}

/**
 * Compares a PIN with its bcrypt hash. Uses native code, because JavaScript would take seconds on a phone.
 */
export const matchesPinHash = async (pin: string, hash: string): Promise<boolean> =>
  requireNativeModule<PinHash>('PinHash').matches(pin, normalisePinHash(hash));
