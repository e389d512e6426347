import {accessSync, constants} from 'node:fs';
import {join} from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function isExecutable(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser that CHROMIUM names, else one on the PATH, else the one that a package ships. */
export async function findBrowser(): Promise<string> {
  const path: string = process.env.PATH ?? '';
  const onPath = path
    .split(':')
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(isExecutable);
  if (process.env.CHROMIUM || onPath) {
    return process.env.CHROMIUM || (onPath as string);
  }
  // With this the package also unpacks the system libraries that a bare machine lacks, and names
  // their folder in the environment.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const {default: chromium} = await import('@sparticuz/chromium');
  return chromium.executablePath();
}
