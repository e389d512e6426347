import {copyText} from './copyText';
import {readCopiedText} from './readCopiedText';

const SECRET_MS = 60_000;

let copiedSecret = '';
let timer: ReturnType<typeof setInterval> | undefined;

/** Puts the text on the clipboard for a minute. */
export async function copySecret(text: string): Promise<void> {
  await copyText(text);
  copiedSecret = text;
  clearInterval(timer);
  timer = setInterval(() => forgetCopiedSecret().catch(() => {}), SECRET_MS);
}

/** Empties the clipboard, unless something else was copied since. */
export async function forgetCopiedSecret(): Promise<void> {
  const text = copiedSecret && (await readCopiedText());
  // Nothing can be read while another app is in front. Then the next minute has to do.
  if (text) {
    clearInterval(timer);
    if (text === copiedSecret) {
      await copyText('');
    }
    copiedSecret = '';
  }
}
