import {requireOptionalNativeModule} from 'expo';
import {copyText} from './copyText';

interface SecretClipboard {
  copy(text: string, seconds: number): Promise<void>;
  forget(): Promise<void>;
}

const SECRET_SECONDS = 60;

const nativeModule = requireOptionalNativeModule<SecretClipboard>('SecretClipboard');

/** The system empties the clipboard after a minute, even if the user is in another app by then. */
export const copySecret = (text: string): Promise<void> =>
  nativeModule?.copy(text, SECRET_SECONDS) ?? copyText(text);

export async function forgetCopiedSecret(): Promise<void> {
  await nativeModule?.forget();
}
