import {readdirSync} from 'node:fs';
import {basename} from 'node:path';

const NUMBERS_PER_FILE = 200;

/** The files run in parallel, so each uses its own range of numbers. */
const files = readdirSync(__dirname).filter(name => name.endsWith('.journey.ts'));
const fileIndex = files.indexOf(basename(process.argv[1] ?? ''));
let drawn = Math.max(fileIndex, 0) * NUMBERS_PER_FILE;

const SPECIAL = /(\d)\1$|1[2-9]$|20$|67$/;

/**
 * Returns an unused phone number. Numbers that begin with 55 1234 have accounts. Some endings have a special
 * meaning, and are only returned on request.
 */
export function drawPhone(ending?: string): string {
  drawn++;
  if (ending) {
    return `551234${10 + (drawn % 90)}${ending}`;
  }
  const phone = `551234${1000 + (drawn % 9000)}`;
  return SPECIAL.test(phone) ? drawPhone() : phone;
}
