import {spawnSync} from 'node:child_process';
import {join} from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const ON_A_MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The browser that a package ships for Linux. */
async function unpackBrowser(): Promise<string> {
  // With this the package also unpacks the system libraries that a bare machine lacks, and names
  // their folder in the environment.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const {default: chromium} = await import('@sparticuz/chromium');
  return chromium.executablePath();
}

const runs = (browser: string): boolean => spawnSync(browser, ['--version']).status === 0;

/** The browser that CHROMIUM names, else the one that is the same everywhere, else an installed one. */
export async function findBrowser(): Promise<string> {
  const {CHROMIUM, PATH = ''}: Record<string, string | undefined> = process.env;
  if (CHROMIUM) {
    return CHROMIUM;
  }
  const packed = process.platform === 'linux' ? [await unpackBrowser()] : [];
  const installed = PATH.split(':').flatMap(folder => NAMES.map(name => join(folder, name)));
  const browser = [...packed, ...installed, ON_A_MAC].find(runs);
  if (!browser) {
    throw new Error('There is no Chrome or Chromium. Install one, or name it in CHROMIUM.');
  }
  return browser;
}
