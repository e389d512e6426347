import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {after, before, test} from 'node:test';
import type {AxeResults} from 'axe-core';
import {type Browser, chromium, type Page} from 'playwright-core';
import {appUrl} from './backEnd';
import {getUnusedPhone} from './phones';

export {
  CLABE,
  enterPhone,
  enterPhoneAndCode,
  fillInCashForm,
  findTop,
  holdRequests,
  press,
  pressLast,
  returnToApp,
  signIn,
  typePin,
  waitForConfirmation,
} from './steps';

const screenshots = join(__dirname, 'screenshots');
const axe = readFileSync(require.resolve('axe-core'), 'utf8');

interface DroppedResponse {
  /** Resolves once the back end has received the request and dropped its response. */
  untilDropped: Promise<void>;
  arrive: () => Promise<void>;
}

export interface Journey {
  page: Page;
  /** A phone number with an account, which no other journey uses. */
  phone: string;
  /** Makes the back end reject this user's next request to `path`. */
  refuse: (path: string, status: number, body?: object) => Promise<void>;
  /**
   * Drops the response to this user's next request to `path`. With `status`, the app gets a gateway error
   * instead. The back end still processes the request: at once, or with `isLate` when `arrive` is called.
   */
  dropResponse: (
    path: string,
    options?: {isLate?: boolean; status?: number},
  ) => Promise<DroppedResponse>;
  /** Accepts matching errors in the browser's console. Any other error fails the journey. */
  expectError: (text: RegExp) => void;
}

let browser: Browser;

const launch = (args: string[] = []) =>
  chromium.launch({executablePath: process.env.CHROMIUM, args});

/** Browser flags that let the app run scripts in the pages of other sites, as on a phone. */
const WITHOUT_SAME_ORIGIN_POLICY = ['--disable-web-security', '--disable-site-isolation-trials'];

before(async () => {
  browser = await launch();
});

after(() => browser?.close());

/**
 * The disabled rule compares the accessible name of a button with its visible text. It reports errors where
 * there are none, because it joins adjacent texts without a space.
 */
const AXE_OPTIONS = {iframes: false, rules: {'label-content-name-mismatch': {enabled: false}}};

/** Returns the serious accessibility problems of the screen. */
async function findViolations(page: Page): Promise<string[]> {
  await page.addScriptTag({content: axe});
  const {violations} = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(AXE_OPTIONS)})`);
  return violations
    .filter(({impact}) => impact === 'critical' || impact === 'serious')
    .flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`));
}

const ANIMATION_MS = 1000;

/** How long a step may wait. Enough for a busy machine, but less than the app's own timeout of a minute. */
const TIMEOUT_MS = 40_000;
const JOURNEY_TIMEOUT_MS = 240_000;

async function checkAccessibility(page: Page) {
  let problems = await findViolations(page);
  if (problems.length > 0) {
    // Text that is still sliding or fading in has too little contrast.
    await new Promise(resolve => setTimeout(resolve, ANIMATION_MS));
    problems = await findViolations(page);
  }
  if (problems.length > 0) {
    throw new Error(`This screen is not accessible:\n${problems.join('\n')}`);
  }
}

interface JourneyOptions {
  locale?: string;
  timezoneId?: string;
  /** The user's phone number, if it needs a special ending. By default, an unused one. */
  phone?: string;
  /** Whether the app can run scripts in the pages of other sites, as on a phone. */
  canInjectScripts?: boolean;
}

/**
 * Defines an end-to-end test, which starts on the app's first screen. It also fails if the browser's console
 * has errors, or if the last screen isn't accessible. A failed test saves a screenshot.
 */
export function journey(
  name: string,
  steps: (journey: Journey) => Promise<void>,
  {
    locale = 'en-US',
    timezoneId,
    phone = getUnusedPhone(),
    canInjectScripts = false,
  }: JourneyOptions = {},
) {
  test(name, {timeout: JOURNEY_TIMEOUT_MS}, async () => {
    const ownBrowser = canInjectScripts ? await launch(WITHOUT_SAME_ORIGIN_POLICY) : undefined;
    const context = await (ownBrowser ?? browser).newContext({
      viewport: {width: 390, height: 844},
      locale,
      timezoneId,
    });
    context.setDefaultTimeout(TIMEOUT_MS);
    const page = await context.newPage();
    const post = async (what: string, data: object) => {
      const response = await context.request.post(`${appUrl}/api/sandbox/${what}`, {data});
      if (!response.ok()) {
        throw new Error(`The sandbox plans no ${what}: ${await response.text()}`);
      }
    };
    const errors: string[] = [];
    const allowedErrors: RegExp[] = [];
    page.on('pageerror', error => errors.push(error.message));
    page.on('console', message => {
      if (message.type() === 'error') {
        errors.push(message.text());
      }
    });
    try {
      await page.goto(appUrl);
      await steps({
        page,
        phone,
        async refuse(path, status, body) {
          await post('refusals', {phone: `+52${phone}`, path, status, body});
        },
        async dropResponse(path, options) {
          // After a lost response, the app checks whether the request has succeeded. This check can fail with
          // a 404.
          allowedErrors.push(/ERR_CONTENT_LENGTH_MISMATCH|404|50\d/);
          const owner = {phone: `+52${phone}`};
          await post('losses', {...owner, path, ...options});
          const urlPattern = new RegExp(`/${path.replace(/:\w+/g, '[^/]+')}$`);
          const untilDropped = new Promise<void>(resolve => {
            page.on('response', response => urlPattern.test(response.url()) && resolve());
          });
          return {untilDropped, arrive: () => post('arrivals', owner)};
        },
        expectError: text => allowedErrors.push(text),
      });
      const unexpectedErrors = errors.filter(
        error => !allowedErrors.some(text => text.test(error)),
      );
      if (unexpectedErrors.length > 0) {
        throw new Error(`The browser's console shows errors:\n${unexpectedErrors.join('\n')}`);
      }
      await checkAccessibility(page);
    } catch (error) {
      mkdirSync(screenshots, {recursive: true});
      const file = join(screenshots, `${name.replace(/\W+/g, '-')}.png`);
      await page.screenshot({path: file}).catch(() => {});
      console.error(`${name}: see ${file}`);
      throw error;
    } finally {
      // Without this, requests that the test still holds back would cause errors when the page closes.
      await page.unrouteAll({behavior: 'ignoreErrors'});
      await context.close();
      await ownBrowser?.close();
    }
  });
}
