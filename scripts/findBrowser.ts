import {existsSync} from 'node:fs';
import {join} from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser that CHROMIUM names, else one on the PATH, else the one that a package ships. */
export async function findBrowser(): Promise<string> {
  const {CHROMIUM, PATH}: Record<string, string | undefined> = process.env;
  const onPath = (PATH ?? '').split(':').flatMap(folder => NAMES.map(name => join(folder, name)));
  const installed = CHROMIUM || onPath.find(existsSync);
  if (installed) {
    return installed;
  }
  // With this the package also unpacks the system libraries that a bare machine lacks, and names
  // their folder in the environment.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const {default: chromium} = await import('@sparticuz/chromium');
  return chromium.executablePath();
}
