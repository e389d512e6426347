import {readdirSync} from 'node:fs';
import {basename} from 'node:path';

const NUMBERS_PER_FILE = 200;

/** The files with journeys. They run in parallel, so each has its own range of phone numbers. */
const journeyFiles = readdirSync(__dirname).filter(name => name.endsWith('.journey.ts'));
const fileIndex = journeyFiles.indexOf(basename(process.argv[1] ?? ''));
let usedNumbers = Math.max(fileIndex, 0) * NUMBERS_PER_FILE;

const SPECIAL_ENDINGS = /(\d)\1$|1[2-9]$|20$|67$/;

/**
 * Returns an unused phone number that has an account. In the sandbox, some endings have a special meaning.
 * The number only has such an ending if it is passed as `ending`.
 */
export function getUnusedPhone(ending?: string): string {
  usedNumbers++;
  if (ending) {
    return `551234${10 + (usedNumbers % 90)}${ending}`;
  }
  const phone = `551234${1000 + (usedNumbers % 9000)}`;
  return SPECIAL_ENDINGS.test(phone) ? getUnusedPhone() : phone;
}
