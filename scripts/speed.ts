import {cpSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Browser, chromium, type Page, type Route} from 'playwright-core';
import {enterPhoneAndCode, press, signIn} from '../journeys/steps';
import {createSandbox, listen} from '../sandbox/server';
import {bundleForBrowser, exportApp, testFolder} from './build';
import {findBrowser} from './findBrowser';
import {run} from './run';

const SLOWDOWN = 4;
/** The network latency while the home screen loads. */
const LATENCY_MS = 150;
const ROUND_COUNT = 5;
const SECTION_COUNT = 40;
const SCROLL_STEP_COUNT = 100;

/**
 * The requests that the home screen needs for its first section. As a baseline, they are also sent without
 * the app, one after the other.
 */
const HOME_REQUESTS = ['login/pin', 'home/sections/structure', 'home/section/1'];

const emptyFolder = join(testFolder, '..', 'empty');

/**
 * A script for the measured page. It records how long each press takes to show an effect, and defines
 * `shows`, which waits for a text.
 */
const RECORD_PRESSES = `
  globalThis.presses = [];
  addEventListener('click', ({timeStamp}) => {
    globalThis.lastPress = timeStamp;
    requestAnimationFrame(() => setTimeout(() => presses.push(performance.now() - timeStamp)));
  }, true);

  globalThis.shows = text => new Promise(resolve => {
    requestAnimationFrame(function look() {
      if (document.getElementById('root')?.textContent.includes(text)) {
        setTimeout(() => resolve(performance.now()));
      } else {
        requestAnimationFrame(look);
      }
    });
  });`;

/** A script for the measured page. It resolves after a second without downloads and long tasks. */
const UNTIL_IDLE = `new Promise(resolve => {
  let timer;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(resolve, 1000);
  };
  new PerformanceObserver(wait).observe({entryTypes: ['longtask', 'resource']});
  wait();
})`;

/** A script for the measured page. It records how long each frame takes. */
const RECORD_FRAMES = `
  globalThis.frames = [];
  requestAnimationFrame(function note(start) {
    requestAnimationFrame(end => {
      frames.push(end - start);
      note(end);
    });
  });`;

const median = (values: number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Exports the app in `emptyApp.tsx`, with a copy of Tavu's HTML page. */
function exportEmptyApp() {
  rmSync(emptyFolder, {recursive: true, force: true});
  cpSync(testFolder, emptyFolder, {recursive: true});
  const page = join(emptyFolder, 'index.html');
  const otherScripts = /<script src="[^"]+"[^>]*><\/script>(?=[\s\S]*<script src=)/g;
  const html = readFileSync(page, 'utf8').replace(otherScripts, '');
  writeFileSync(page, html);
  const script = html.match(/<script src="([^"]+)"/)?.[1] ?? '';
  bundleForBrowser(join(__dirname, 'emptyApp.tsx'), join(emptyFolder, script));
}

async function slowDown(page: Page, latency = 0) {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', {rate: SLOWDOWN});
  await tools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
}

async function measureStart(page: Page, address: string, text: string): Promise<number> {
  await slowDown(page);
  await page.goto(address, {waitUntil: 'commit'});
  return page.evaluate<number>(`shows('${text}')`);
}

async function measurePresses(page: Page, names: string[]): Promise<number> {
  await page.evaluate('presses.length = 0');
  for (const name of names) {
    await press(page, name);
  }
  await page.waitForFunction(`presses.length === ${names.length}`);
  return median(await page.evaluate<number[]>('presses'));
}

async function measurePlainPresses(page: Page, address: string) {
  await page.goto(address);
  await slowDown(page);
  return measurePresses(page, ['Pressed 0 times', 'Pressed 1 times', 'Pressed 2 times']);
}

/**
 * Measures the time from the last digit of the PIN to the first section of the home screen. As a baseline,
 * also measures the same requests without the app.
 */
async function measureHome(page: Page, address: string, phone: string) {
  await page.goto(address);
  await enterPhoneAndCode({page, phone});
  await slowDown(page, LATENCY_MS);
  const keyPress = await measurePresses(page, ['2', '5', '8']);
  const requested = Promise.all(HOME_REQUESTS.map(path => page.waitForRequest(`**/${path}`)));
  const untilShown = page.evaluate<number>("shows('Power').then(time => time - lastPress)");
  await press(page, '0');
  const home = await untilShown;
  const requestsToRepeat = (await requested).map(request => ({
    url: request.url(),
    method: request.method(),
    headers: request.headers(),
    body: request.postData(),
  }));
  await page.evaluate(UNTIL_IDLE);
  const requests = await page.evaluate(async list => {
    const start = performance.now();
    for (const {url, ...options} of list) {
      await (await fetch(url, options)).text();
    }
    return performance.now() - start;
  }, requestsToRepeat);
  return {keyPress, home, requests};
}

/** Repeats the sections of the home screen, so that it is long enough to scroll. */
async function repeatSections(route: Route) {
  const response = await route.fetch();
  const {sectionsStructure: sections} = await response.json();
  const repeated = Array.from(
    {length: SECTION_COUNT},
    (_, index) => sections[index % sections.length],
  );
  await route.fulfill({response, json: {sectionsStructure: repeated}});
}

/** Scrolls through the home screen with the mouse wheel, and returns the duration of each frame. */
async function measureScroll(page: Page, address: string, phone: string) {
  await page.route(`**/${HOME_REQUESTS[1]}`, repeatSections);
  await page.goto(address);
  await signIn({page, phone});
  await page.getByRole('button', {name: 'Power'}).waitFor();
  await slowDown(page);
  await page.mouse.move(195, 500);
  await page.evaluate(RECORD_FRAMES);
  for (let step = 0; step < SCROLL_STEP_COUNT; step++) {
    await page.mouse.wheel(0, 120);
    await new Promise(resolve => setTimeout(resolve, 50));
  }
  return page.evaluate<number[]>('frames');
}

/** Runs `use` with a new page, in a browser context without cached or stored data. */
async function runInNewPage<Result>(browser: Browser, use: (page: Page) => Promise<Result>) {
  const viewport = {width: 390, height: 844};
  const context = await browser.newContext({viewport, locale: 'en-US'});
  await context.addInitScript(RECORD_PRESSES);
  const result = await use(await context.newPage());
  await context.close();
  return result;
}

async function measureRound(browser: Browser, app: string, empty: string, phone: string) {
  return {
    start: await runInNewPage(browser, page => measureStart(page, app, 'SIGN IN')),
    emptyStart: await runInNewPage(browser, page => measureStart(page, empty, 'Pressed')),
    plainPress: await runInNewPage(browser, page => measurePlainPresses(page, empty)),
    ...(await runInNewPage(browser, page => measureHome(page, app, phone))),
  };
}

type Round = Awaited<ReturnType<typeof measureRound>>;

function compareTimes(rounds: Round[], name: keyof Round, baselineName: keyof Round) {
  const time = median(rounds.map(round => round[name]));
  const baseline = median(rounds.map(round => round[baselineName]));
  return {
    ratio: (time / baseline).toFixed(2),
    ms: Math.round(time),
    'baseline, ms': Math.round(baseline),
  };
}

/**
 * Measures the app on a simulated slow device. Compares each time with a baseline, because machines differ.
 */
async function measureSpeed() {
  exportApp(['web'], testFolder);
  exportEmptyApp();
  const app = await listen(await createSandbox(testFolder), 0);
  const empty = await listen(await createSandbox(emptyFolder), 0);
  const browser = await chromium.launch({executablePath: await findBrowser()});

  const rounds: Round[] = [];
  for (let round = 0; round <= ROUND_COUNT; round++) {
    rounds.push(await measureRound(browser, app, empty, `551234400${round}`));
  }
  const frames = await runInNewPage(browser, page => measureScroll(page, app, '5512344010'));
  await browser.close();

  // Ignore the first round, because it only warms up the caches.
  const warm = rounds.slice(1);
  console.table({
    'start / an empty screen': compareTimes(warm, 'start', 'emptyStart'),
    'PIN to the first section of home / its requests': compareTimes(warm, 'home', 'requests'),
    'a key of the PIN until it shows / a plain button': compareTimes(
      warm,
      'keyPress',
      'plainPress',
    ),
  });
  const countOver = (limit: number) => frames.filter(time => time > limit).length;
  console.log(
    `Scrolling through ${SECTION_COUNT} sections: of ${frames.length} frames ${countOver(50)} took over 50 ms, ${countOver(200)} over 200 ms.`,
  );
  process.exit();
}

run(measureSpeed);
