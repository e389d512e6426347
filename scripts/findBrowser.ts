import {spawnSync} from 'node:child_process';
import {join} from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC_CHROME_PATH = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** Unpacks the browser for Linux that `@sparticuz/chromium` contains, and returns its path. */
async function unpackBrowser(): Promise<string> {
  // With this variable, the package also unpacks the system libraries that a minimal machine lacks, and adds
  // their folder to the environment.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const {default: chromium} = await import('@sparticuz/chromium');
  return chromium.executablePath();
}

const runs = (browser: string): boolean => spawnSync(browser, ['--version']).status === 0;

/** Returns the path of the browser in `CHROMIUM`, or else of the bundled one, or else of an installed one. */
export async function findBrowser(): Promise<string> {
  const {CHROMIUM, PATH = ''}: Record<string, string | undefined> = process.env;
  if (CHROMIUM) {
    return CHROMIUM;
  }
  const bundled = process.platform === 'linux' ? [await unpackBrowser()] : [];
  const installed = PATH.split(':').flatMap(folder => NAMES.map(name => join(folder, name)));
  const browser = [...bundled, ...installed, MAC_CHROME_PATH].find(runs);
  if (!browser) {
    throw new Error('There is no Chrome or Chromium. Install one, or name it in CHROMIUM.');
  }
  return browser;
}
