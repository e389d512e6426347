import {requireNativeModule} from 'expo';
import {readPinHash} from './pinHash';

interface PinHash {
  matches(pin: string, hash: string): Promise<boolean>;
}

/** In native code: JavaScript would take seconds for it on a phone. */
export const matchesPinHash = async (pin: string, hash: string): Promise<boolean> =>
  requireNativeModule<PinHash>('PinHash').matches(pin, readPinHash(hash));
