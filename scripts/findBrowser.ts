import {spawnSync} from 'node:child_process';
import {join} from 'node:path';

const BROWSER_NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const MAC_CHROME_PATH = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** Unpacks the browser for Linux that `@sparticuz/chromium` contains, and returns its path. */
async function unpackBrowser(): Promise<string> {
  // If `AWS_EXECUTION_ENV` is set, the package also unpacks system libraries that a minimal Linux lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const {default: chromium} = await import('@sparticuz/chromium');
  return chromium.executablePath();
}

const canRun = (browser: string): boolean => spawnSync(browser, ['--version']).status === 0;

/** Returns the path of a browser. Prefers the one in the variable `CHROMIUM`, then the bundled one. */
export async function findBrowser(): Promise<string> {
  const {CHROMIUM, PATH = ''}: Record<string, string | undefined> = process.env;
  if (CHROMIUM) {
    return CHROMIUM;
  }
  const bundled = process.platform === 'linux' ? [await unpackBrowser()] : [];
  const installed = PATH.split(':').flatMap(folder =>
    BROWSER_NAMES.map(name => join(folder, name)),
  );
  const browser = [...bundled, ...installed, MAC_CHROME_PATH].find(canRun);
  if (!browser) {
    throw new Error('There is no Chrome or Chromium. Install one, or name it in CHROMIUM.');
  }
  return browser;
}
