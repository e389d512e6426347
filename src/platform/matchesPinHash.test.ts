import {spawnSync} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {matchesPinHash} from './matchesPinHash';
import {normalisePinHash} from './pinHash';

/** The bcrypt hash of the PIN 2580, without its prefix "$2a", "$2b" or "$2y". */
const HASH_WITHOUT_PREFIX = '$04$ypjfcha5p.9VzEffRW8jPOUa.PalXu52cnd5R3d4JEu5B2IG5aSZ.';

test.each(['$2a', '$2b', '$2y'])(
  'only the right PIN matches a hash that begins with %s',
  async kind => {
    expect(await matchesPinHash('2580', kind + HASH_WITHOUT_PREFIX)).toBe(true);
    expect(await matchesPinHash('2581', kind + HASH_WITHOUT_PREFIX)).toBe(false);
  },
);

test.each(['', 'no hash', '$2a$04$short', `$2a$31${HASH_WITHOUT_PREFIX.slice(3)}`])(
  'comparing a PIN with the damaged hash "%s" throws an error',
  hash => expect(matchesPinHash('2580', hash)).rejects.toThrow('damaged'),
);

const hasCompiler = spawnSync('cc', ['--version']).status === 0;

(hasCompiler ? test : test.skip)(
  'only the right PIN matches its hash in the native code for iOS',
  () => {
    const sources = join(__dirname, '..', '..', 'modules', 'tavu-modules', 'ios');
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
    const hash = normalisePinHash(`$2b${HASH_WITHOUT_PREFIX}`);
    const results = [
      matches('2580', hash),
      matches('2581', hash),
      matches('2580', hash.replace('aSZ', 'aSz')),
    ];
    rmSync(folder, {recursive: true});

    expect(compiler.stderr).toBe('');
    expect(results).toEqual([true, false, false]);
  },
);
