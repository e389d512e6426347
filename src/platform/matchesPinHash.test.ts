import {spawnSync} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {matchesPinHash} from './matchesPinHash';
import {normalisePinHash} from './pinHash';

/** A hash of the PIN 2580, without its prefix. */
const HASH = '$04$ypjfcha5p.9VzEffRW8jPOUa.PalXu52cnd5R3d4JEu5B2IG5aSZ.';

test.each(['$2a', '$2b', '$2y'])(
  'a PIN is compared with a hash that begins with %s',
  async kind => {
    expect(await matchesPinHash('2580', kind + HASH)).toBe(true);
    expect(await matchesPinHash('2581', kind + HASH)).toBe(false);
  },
);

test.each(['', 'no hash', '$2a$04$short', `$2a$31${HASH.slice(3)}`])(
  'a damaged hash is rejected without a comparison: "%s"',
  hash => expect(matchesPinHash('2580', hash)).rejects.toThrow('damaged'),
);

const hasCompiler = spawnSync('cc', ['--version']).status === 0;

(hasCompiler ? test : test.skip)('the native code for iOS returns the same results', () => {
  const sources = join(__dirname, '..', '..', 'modules', 'pin-hash', 'ios');
  const folder = mkdtempSync(join(tmpdir(), 'pin-hash-'));
  const program = join(folder, 'matches');
  const compiler = spawnSync(
    'cc',
    ['-I', sources, join(sources, 'bcrypt.c'), '-x', 'c', '-', '-o', program],
    {
      encoding: 'utf8',
      input: `#include "bcrypt.h"
        int main(int count, char **texts) { return bcryptMatches(texts[1], texts[2]) ? 0 : 1; }`,
    },
  );
  const matches = (pin: string, hash: string) => spawnSync(program, [pin, hash]).status === 0;
  const hash = normalisePinHash(`$2b${HASH}`);
  const results = [
    matches('2580', hash),
    matches('2581', hash),
    matches('2580', hash.replace('aSZ', 'aSz')),
  ];
  rmSync(folder, {recursive: true});

  expect(compiler.stderr).toBe('');
  expect(results).toEqual([true, false, false]);
});
