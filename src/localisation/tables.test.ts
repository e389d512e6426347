import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {en} from '#/localisation/en';
import {es} from '#/localisation/es';

function flatten(texts: object, group = ''): [key: string, text: string][] {
  return Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'string' ? [[group + name, text]] : flatten(text, `${group}${name}.`),
  );
}

const english = new Map(flatten(en));
const spanish = new Map(flatten(es));

test('the Spanish and the English texts have the same keys and placeholders', () => {
  const placeholders = (texts: Map<string, string>) =>
    Object.fromEntries(
      [...texts].map(([key, text]) => [key, text.match(/{{\w+}}/g)?.sort() ?? []]),
    );
  expect(placeholders(spanish)).toEqual(placeholders(english));
});

test('no text is empty, except parts of the titles on the start screen', () => {
  const isTitlePiece = (key: string) => /^start_screen_\d_\d$/.test(key);
  const isEmpty = ([key, text]: [string, string]) => !text.trim() && !isTitlePiece(key);
  expect([...english, ...spanish].filter(isEmpty)).toEqual([]);
});

test('every translation key in the code has a text', () => {
  const folder = join(__dirname, '..');
  const usedKeys = readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(name => /\.tsx?$/.test(name) && !/\.test\./.test(name))
    .flatMap(name => {
      const code = readFileSync(join(folder, name), 'utf8');
      return [...code.matchAll(/(?:\btranslate\(|\btitleKey[:=])\s*(['"`])(.+?)\1/g)];
    })
    .map(match => match[2] as string);

  const keys = [...english.keys()];
  const hasText = (usedKey: string) => {
    const pattern = usedKey.replaceAll('.', '\\.').replace(/\$\{.*?\}/g, '\\w+');
    return keys.some(key => new RegExp(`^${pattern}$`).test(key));
  };
  expect(usedKeys).not.toEqual([]);
  expect(usedKeys.filter(key => !hasText(key))).toEqual([]);
});
