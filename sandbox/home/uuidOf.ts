import {createHash} from 'node:crypto';

/** Derives a uuid from a name, so that it stays the same when the sandbox restarts. */
export function uuidOf(name: string): string {
  const digits = createHash('sha256').update(name).digest('hex');
  return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*$/, '$1-$2-4$3-8$4-$5');
}
