import {accessSync, constants} from 'node:fs';
import {join} from 'node:path';
import type {LaunchOptions} from 'playwright-core';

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
export async function findBrowser(): Promise<LaunchOptions> {
  const path: string = process.env.PATH ?? '';
  const onPath = path
    .split(':')
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(isExecutable);
  const executablePath = process.env.CHROMIUM || onPath;
  if (executablePath) {
    return {executablePath};
  }
  const {default: chromium} = await import('@sparticuz/chromium');
  return {executablePath: await chromium.executablePath(), args: chromium.args};
}
