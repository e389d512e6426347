import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, normalize, sep} from 'node:path';

/**
 * Each folder may only import from the folders after it in this list. The list of features works in the same
 * way.
 */
const FOLDERS = ['app', 'features', 'credit', 'session', 'api', 'components', 'core', 'platform'];
const FEATURES = [
  'home',
  'account',
  'use-everywhere',
  'in-store',
  'marketplace',
  'repayment',
  'bill-pay',
  'onboarding',
  'referrals',
  'addresses',
];

/** These folders count as parts of the `components` folder. */
const COMPONENT_FOLDERS = ['theme', 'svg', 'localisation'];

/** The files of a feature that other features may import, by their paths in the feature's folder. */
const PUBLIC_FILES = /(^entry\/|(^|\/)(\w+A|a)ctions$|(^|\/)(selectors|routes)$)/;

const source = join(__dirname, '..');
const files = readdirSync(source, {recursive: true, encoding: 'utf8'})
  .map(file => file.replaceAll(sep, '/'))
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.|^testing\//.test(file))
  .map(file => ({file, text: readFileSync(join(source, file), 'utf8')}));

const getFolder = (path: string): string => {
  const [folder = ''] = path.split('/');
  return COMPONENT_FOLDERS.includes(folder) ? 'components' : folder;
};

const getFeature = (path: string): string | undefined =>
  path.startsWith('features/') ? path.split('/')[1] : undefined;

function isUpwardImport(file: string, path: string): boolean {
  const [from, to] = [getFeature(file), getFeature(path)];
  return from && to
    ? FEATURES.indexOf(to) < FEATURES.indexOf(from)
    : FOLDERS.indexOf(getFolder(path)) < FOLDERS.indexOf(getFolder(file));
}

const isPrivateImport = (file: string, path: string): boolean => {
  const feature = getFeature(path);
  return (
    feature !== undefined &&
    getFolder(file) !== 'app' &&
    getFeature(file) !== feature &&
    !PUBLIC_FILES.test(path.slice(`features/${feature}/`.length))
  );
};

const getImports = ({file, text}: (typeof files)[number]): string[] =>
  [...text.matchAll(/(?:from |import\(|import )'(#\/|\.[^']*\/)([^']*)'/g)].map(
    ([, base = '', rest = '']) =>
      base === '#/' ? rest : normalize(join(dirname(file), base, rest)).replaceAll(sep, '/'),
  );

test('every import follows the order of the folders, and uses only public files of other features', () => {
  const violations = files.flatMap(source =>
    getImports(source)
      // The wire types may be imported everywhere.
      .filter(path => !path.startsWith('api/types/'))
      .filter(path => isUpwardImport(source.file, path) || isPrivateImport(source.file, path))
      .map(path => `${source.file} imports ${path}`),
  );
  expect(files.length).toBeGreaterThan(0);
  expect(violations).toEqual([]);
});

test('every file with a saga is imported by another file', () => {
  const imported = new Set(files.flatMap(getImports));
  const sagas = files.map(({file}) => file.replace(/\.ts$/, '')).filter(file => /aga$/.test(file));
  expect(sagas.length).toBeGreaterThan(0);
  expect(sagas.filter(file => !imported.has(file))).toEqual([]);
});

/** Matches each function with a `yield` in its `finally` block, and captures the function's last line. */
const FINALLY_YIELDS =
  /^( *) {2}\} finally \{\n(?:\1 {4}.*\n|\n)*?\1 {4}.*\byield\b.*\n(?:\1 .*\n|\n)*\1(\S+)$/gm;

test('every saga whose `finally` yields an effect is wrapped in `wrapInTask`, or passed to a function that calls it', () => {
  const ends = files.flatMap(({file, text}) =>
    [...text.matchAll(FINALLY_YIELDS)].map(([, , end]) => `${file}: ${end}`),
  );
  expect(ends.length).toBeGreaterThan(0);
  // If the last line is `});` or `},`, the function is passed to another function.
  expect(ends.filter(end => /\};?$/.test(end))).toEqual([]);
});

/** The slices of the store, with the files that declare them. */
const filesBySlice = new Map(
  files.flatMap(({file, text}) =>
    [...text.matchAll(/interface RootState \{([^}]+)\}/g)].flatMap(([, members = '']) =>
      [...members.matchAll(/^\s*(\w+):/gm)].map(([, slice = '']) => [slice, file] as const),
    ),
  ),
);

/** Yields the slices that a file reads, such as `repayment` in `({repayment: {cards}}: RootState)`. */
function* readSlices(text: string) {
  for (const [, members = ''] of text.matchAll(/\(\{([^()]*)\}: RootState/g)) {
    for (const name of members.replace(/: \{[^{}]*\}/g, '').split(',')) {
      yield name.replace(/:.*/s, '').trim();
    }
  }
  if (text.includes('(state: RootState')) {
    for (const [, slice = ''] of text.matchAll(/\bstate\.(\w+)/g)) {
      yield slice;
    }
  }
}

test('no folder reads a slice that is declared in a folder above it', () => {
  const violations = files.flatMap(({file, text}) =>
    [...readSlices(text)]
      .filter(slice => isUpwardImport(file, filesBySlice.get(slice) ?? file))
      .map(slice => `${file} reads ${slice}`),
  );
  expect(filesBySlice.size).toBeGreaterThan(0);
  expect(violations).toEqual([]);
});
