import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

// Writes the list of packages that the app's licence screen shows.

const root = join(__dirname, '..');
const licensesFile = join(root, 'src', 'features', 'account', 'legal', 'licenses.json');

interface Package {
  name: string;
  version: string;
  license?: string;
  repository?: string | {url: string};
  dependencies: Record<string, string>;
}

const readPackage = (folder: string): Package =>
  JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));

function getRepositoryUrl({repository}: Package): string | undefined {
  const address = typeof repository === 'string' ? repository : repository?.url;
  return address
    ?.replace(/^github:/, 'https://github.com/')
    .replace(/^(git\+https|git):/, 'https:')
    .replace(/\.git$/, '');
}

function describeLicense(name: string, parents: string) {
  const folder = join(root, 'node_modules', name);
  const content = readPackage(folder);
  const licenses = content.license ?? 'UNKNOWN';
  const file = readdirSync(folder).find(entry => /^licen[cs]e(\.(md|txt))?$/i.test(entry));
  const key = `${name}@${content.version}`;
  // If the package has no licence file, link to the licence's standard text.
  const licenseUrl = file
    ? `https://unpkg.com/${key}/${file}`
    : `https://spdx.org/licenses/${licenses}.html`;
  return [key, {licenses, repository: getRepositoryUrl(content), licenseUrl, parents}];
}

const {name, dependencies} = readPackage(root);
const entries = Object.keys(dependencies).map(dependency => describeLicense(dependency, name));
writeFileSync(licensesFile, `${JSON.stringify(Object.fromEntries(entries), null, 2)}\n`);
