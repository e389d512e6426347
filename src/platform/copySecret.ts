import {copyText} from './copyText';
import {readCopiedText} from './readCopiedText';

const SECRET_MS = 60_000;

let copiedSecret = '';
let timer: ReturnType<typeof setInterval> | undefined;

/** Copies a text to the clipboard, and removes it after a minute. */
export async function copySecret(text: string): Promise<void> {
  await copyText(text);
  copiedSecret = text;
  clearInterval(timer);
  timer = setInterval(() => forgetCopiedSecret().catch(() => {}), SECRET_MS);
}

/** Empties the clipboard, unless something else has been copied since. */
export async function forgetCopiedSecret(): Promise<void> {
  const text = copiedSecret && (await readCopiedText());
  // The text is empty while the user is in another app, because the clipboard can't be read then. The timer
  // tries again after a minute.
  if (text) {
    clearInterval(timer);
    if (text === copiedSecret) {
      await copyText('');
    }
    copiedSecret = '';
  }
}
