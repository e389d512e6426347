import {createHash} from 'node:crypto';
import {runInThisContext} from 'node:vm';
import {act, cleanup, fireEvent, render} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {navigateByName} from '#/core/navigation';
import {setCredentials} from '#/session/auth/actions';
import {createSignedInStore} from '#/testing/store';
import {createSandbox, listen} from '../../sandbox/server';
import {findUser, issueToken, type User} from '../../sandbox/users';
import {WrappedLoggedInNavigatorContainer} from './LoggedInNavigator';
import {loggedInRoutes} from './loggedInRoutes';

/** The tabs whose rows open screens with details. */
const TABS = ['UseEverywhere', 'Repayment', 'Account'];

const routeNames = ['Home', 'MarketplaceHomeScreenV2', ...loggedInRoutes.map(({name}) => name)];

/** The number of objects and lists that are removed from a response, per 256. */
const REMOVED_OBJECTS = 16;

/** The number of texts, numbers and booleans that are removed from a response, per 256. */
const REMOVED_VALUES = 96;

/**
 * Matches the names of identifiers. These are never removed, because the app ignores objects without an
 * identifier.
 */
const IDENTIFIER = /uuid|key|token|auth/i;

/** Matches texts such as "Total: undefined", which show the value of a missing property. */
const MISSING_VALUE_IN_TEXT = /.{0,40}(null|undefined|NaN|Invalid Date).{0,20}/g;

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/** The `fetch` of Node.js, because the test environment has none. */
const {fetch: nodeFetch}: {fetch: typeof fetch} = runInThisContext('({fetch})');

let openRequests = 0;

/** Removes properties of a response or sets them to null. The same seed always changes the same ones. */
function removeProperties(response: string, seed: string): string {
  let count = 0;
  return JSON.stringify(JSON.parse(response), (property, value) => {
    const isProperty = /\D/.test(property);
    const [chance = 0] = createHash('md5').update(`${seed} ${count++}`).digest();
    const isValue = typeof value !== 'object' && !IDENTIFIER.test(property);
    const isKept = !isProperty || chance >= (isValue ? REMOVED_VALUES : REMOVED_OBJECTS);
    return isKept ? value : chance % 2 ? null : undefined;
  });
}

/** Connects the app to a sandbox, and removes properties from its responses. */
async function openNetwork(seed: number) {
  const sandbox = await createSandbox('');
  const address = await listen(sandbox, 0);
  global.fetch = async (url, options) => {
    const path = String(url).replace(/^.*?\/api\//, '');
    openRequests++;
    try {
      const {method, headers, body} = options ?? {};
      const response = await nodeFetch(`${address}/api/${path}`, {method, headers, body});
      const text = await response.text();
      const {status, ok} = response;
      const isJson = ok && /^[{[]/.test(text);
      return {
        status,
        ok,
        headers: response.headers,
        text: async () => (isJson ? removeProperties(text, `${seed} ${path}`) : text),
      } as Response;
    } finally {
      openRequests--;
    }
  };
  return sandbox;
}

/** Waits until no request is in flight. */
async function waitUntilIdle() {
  for (let quiet = 0; quiet < 2; quiet = openRequests > 0 ? 0 : quiet + 1) {
    await act(() => new Promise(resolve => setTimeout(resolve, 5)));
  }
}

const gapsInTexts = new Set<string>();

async function openScreen(name: string) {
  await act(async () => {
    navigateByName('Home');
    navigateByName(name);
  });
  await waitUntilIdle();
  for (const [text] of document.body.textContent?.matchAll(MISSING_VALUE_IN_TEXT) ?? []) {
    gapsInTexts.add(text);
  }
}

/** Returns every third button of the current tab. That is enough, because the rows of a list are alike. */
const getButtons = () =>
  [...document.querySelectorAll('[role=button], button')]
    .filter(button => !button.closest('[aria-hidden=true]'))
    .filter((_, index) => index % 3 === 0);

test.each([112, 114])(
  'no screen crashes or shows "undefined" if responses lack random properties: seed %d',
  async seed => {
    for (const level of ['error', 'warn', 'log'] as const) {
      jest.spyOn(console, level).mockImplementation();
    }
    const faults = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch').mockImplementation();
    const sandbox = await openNetwork(seed);
    const store = createSignedInStore();
    const {token} = issueToken(findUser(`+525512340${seed}`) as User, 'API');
    store.dispatch(setCredentials({accessToken: token, authAction: 'API'}));
    render(
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={metrics}>
          <WrappedLoggedInNavigatorContainer />
        </SafeAreaProvider>
      </Provider>,
    );
    for (const name of TABS) {
      await openScreen(name);
      for (let index = 0; index < getButtons().length; index++) {
        fireEvent.click(getButtons()[index] as Element);
        await waitUntilIdle();
        await openScreen(name);
      }
    }
    for (const name of routeNames) {
      await openScreen(name);
    }
    const hasTabs = document.querySelector('[role=tablist]') !== null;
    const messages = [...faults.mock.calls.map(([error]) => String(error)), ...gapsInTexts];
    faults.mockClear();
    gapsInTexts.clear();
    cleanup();
    sandbox.close();
    expect(messages).toEqual([]);
    expect(hasTabs).toBe(true);
  },
  120_000,
);
