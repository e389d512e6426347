import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {after, before, test} from 'node:test';
import type {AxeResults} from 'axe-core';
import {type Browser, chromium, type Locator, type Page} from 'playwright-core';
import {address} from './backEnd';
import {drawPhone} from './phones';

export {
  enterPhone,
  enterPhoneAndCode,
  findTop,
  holdRequests,
  press,
  returnToApp,
  signIn,
  typePin,
  waitForConfirmation,
} from './steps';

const screenshots = join(__dirname, 'screenshots');
const axe = readFileSync(require.resolve('axe-core'), 'utf8');

interface DroppedResponse {
  /** Until the back end has the call, and the app no answer. */
  happened: Promise<void>;
  arrive: () => Promise<void>;
}

export interface Journey {
  page: Page;
  /** A phone number with an account, which no other journey uses. */
  phone: string;
  /** Makes the back end refuse a later call from this phone's owner. */
  refuse: (path: string, status: number, body?: object) => Promise<void>;
  /**
   * Cuts the connection in one later call of this phone's owner, or has a gateway answer it with this
   * status. It is carried out all the same, a late one once it is said to arrive.
   */
  dropResponse: (
    path: string,
    loss?: {isLate?: boolean; status?: number},
  ) => Promise<DroppedResponse>;
  /** Lets the browser's console show such an error in this journey. */
  expectError: (text: RegExp) => void;
}

let browser: Browser;

const launch = (args: string[] = []) =>
  chromium.launch({executablePath: process.env.CHROMIUM, args});

/** A browser keeps the app out of other sites' pages. On a phone it runs scripts in every page. */
const WITHOUT_SAME_ORIGIN_POLICY = ['--disable-web-security', '--disable-site-isolation-trials'];

before(async () => {
  browser = await launch();
});

after(() => browser?.close());

/** The disabled rule joins adjacent texts without a space, so it reports names that are right. */
const AXE_OPTIONS = {iframes: false, rules: {'label-content-name-mismatch': {enabled: false}}};

/** What keeps people with a disability from using the screen. */
async function findBarriers(page: Page): Promise<string[]> {
  await page.addScriptTag({content: axe});
  const {violations} = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(AXE_OPTIONS)})`);
  return violations
    .filter(({impact}) => impact === 'critical' || impact === 'serious')
    .flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`));
}

const SLIDE_MS = 1000;

/** A busy machine takes its time. The app gives up on an answer after a minute. */
const TIMEOUT_MS = 40_000;
const LONGEST_JOURNEY_MS = 240_000;

async function checkAccessibility(page: Page) {
  let barriers = await findBarriers(page);
  if (barriers.length > 0) {
    // Text that is still sliding or fading in has too little contrast.
    await new Promise(resolve => setTimeout(resolve, SLIDE_MS));
    barriers = await findBarriers(page);
  }
  if (barriers.length > 0) {
    throw new Error(`Not everybody can use this screen:\n${barriers.join('\n')}`);
  }
}

interface Options {
  locale?: string;
  /** Where the phone is. */
  timezoneId?: string;
  /** Phone number, when it matters which. */
  phone?: string;
  /** The app can run scripts in the pages of other sites. */
  canInjectScripts?: boolean;
}

/** Taps on the target, and returns a function that taps on the same place again, whatever is there then. */
export async function tapOn(page: Page, target: Locator) {
  // Waits until the target has stopped sliding. The app would count a trial click as a press.
  await target.hover();
  const {x = 0, y = 0, width = 0, height = 0} = (await target.boundingBox()) ?? {};
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await tap();
  return tap;
}

/** Taps on the target, and then on the same place, where the first tap may have brought something else. */
export async function tapTwice(page: Page, target: Locator, taps = 2, pauseMs = 300) {
  const tapAgain = await tapOn(page, target);
  for (let count = 1; count < taps; count++) {
    await page.waitForTimeout(pauseMs);
    await tapAgain();
  }
  // Until then, a press would count as another tap of the same series.
  await page.waitForTimeout(1000);
}

/**
 * Something that a user does with the app, starting from its first screen. It fails if there are
 * errors in the browser's console or if the last screen isn't accessible. On failure, a screenshot
 * is saved.
 */
export function journey(
  name: string,
  walk: (journey: Journey) => Promise<void>,
  {locale = 'en-US', timezoneId, phone = drawPhone(), canInjectScripts = false}: Options = {},
) {
  test(name, {timeout: LONGEST_JOURNEY_MS}, async () => {
    const ownBrowser = canInjectScripts ? await launch(WITHOUT_SAME_ORIGIN_POLICY) : undefined;
    const context = await (ownBrowser ?? browser).newContext({
      viewport: {width: 390, height: 844},
      locale,
      timezoneId,
    });
    context.setDefaultTimeout(TIMEOUT_MS);
    const page = await context.newPage();
    const post = async (what: string, data: object) => {
      const response = await context.request.post(`${address}/api/sandbox/${what}`, {data});
      if (!response.ok()) {
        throw new Error(`The sandbox plans no ${what}: ${await response.text()}`);
      }
    };
    const errors: string[] = [];
    const expected: RegExp[] = [];
    page.on('pageerror', error => errors.push(error.message));
    page.on('console', message => {
      if (message.type() === 'error') {
        errors.push(message.text());
      }
    });
    try {
      await page.goto(address);
      await walk({
        page,
        phone,
        async refuse(path, status, body) {
          await post('refusals', {phone: `+52${phone}`, path, status, body});
        },
        async dropResponse(path, loss) {
          // The app then looks for what was made, which may not be there yet.
          expected.push(/ERR_CONTENT_LENGTH_MISMATCH|404|50\d/);
          const owner = {phone: `+52${phone}`};
          await post('losses', {...owner, path, ...loss});
          const itsAddress = new RegExp(`/${path.replace(/:\w+/g, '[^/]+')}$`);
          const happened = new Promise<void>(resolve => {
            page.on('response', response => itsAddress.test(response.url()) && resolve());
          });
          return {happened, arrive: () => post('arrivals', owner)};
        },
        expectError: text => expected.push(text),
      });
      const surprises = errors.filter(error => !expected.some(text => text.test(error)));
      if (surprises.length > 0) {
        throw new Error(`The browser's console shows errors:\n${surprises.join('\n')}`);
      }
      await checkAccessibility(page);
    } catch (error) {
      mkdirSync(screenshots, {recursive: true});
      const file = join(screenshots, `${name.replace(/\W+/g, '-')}.png`);
      await page.screenshot({path: file}).catch(() => {});
      console.error(`${name}: see ${file}`);
      throw error;
    } finally {
      // Requests that were delayed by the journey may still be open.
      await page.unrouteAll({behavior: 'ignoreErrors'});
      await context.close();
      await ownBrowser?.close();
    }
  });
}
