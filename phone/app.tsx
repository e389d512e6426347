import type {Server} from 'node:http';
import {format} from 'node:util';
import type {ComponentType} from 'react';
import type {TextProps} from 'react-native';
import {createSandbox, listen} from '../sandbox/server';
import {device} from './device';

/** The timeout of a test. Long enough for a busy machine. */
export const TEST_TIMEOUT_MS = 300_000;
export const TIMEOUT = {timeout: 60_000};

/** A warning that Stripe's package causes, and that the tests ignore. */
const EXPECTED_WARNING = /^forwardRef render functions accept exactly two parameters/;

/** The errors that the app has logged. The app logs every error that it catches. */
export const loggedErrors: string[] = [];

for (const level of ['error', 'warn', 'log'] as const) {
  jest.spyOn(console, level).mockImplementation((...parts) => {
    const text = format(...parts);
    const isError = level === 'error' || parts.some(part => part instanceof Error);
    if (isError && !EXPECTED_WARNING.test(text)) {
      loggedErrors.push(`On ${getRouteName()}: ${text.slice(0, 1000)}`);
    }
  });
}

// Load these modules late instead of importing them, because `startApp` resets all modules.
export const getLibrary = (): typeof import('@testing-library/react-native/pure') =>
  require('@testing-library/react-native/pure');
const getNavigation = (): typeof import('#/core/navigation') => require('#/core/navigation');
const getReactNative = (): typeof import('react-native') => require('react-native');

export const getRouteName = () => getNavigation().getCurrentScreen()?.name;

// Lets the app render whenever a response arrives, and not only while a test calls `act`.
Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false});

const timers = new Set<NodeJS.Timeout>();
const startTimer = setTimeout;
globalThis.setTimeout = ((...parameters: Parameters<typeof setTimeout>) => {
  const timer = startTimer(...parameters);
  timers.add(timer);
  return timer;
}) as typeof setTimeout;

/** Unmounts the app, and stops its timers and requests. */
async function endApp() {
  await getLibrary().cleanup();
  await untilRequestsFinished();
  timers.forEach(clearTimeout);
}

afterAll(endApp);

/**
 * Sends the first `onLayout` event, which this renderer never sends. The app waits for it before it starts
 * its services.
 */
async function startServices() {
  const {fireEvent, screen, waitFor} = getLibrary();
  const main = await waitFor(() => {
    const [view] = screen.root?.queryAll(({props}) => props.role === 'main') ?? [];
    expect(view).toBeDefined();
    return view;
  }, TIMEOUT);
  const layout = {x: 0, y: 0, width: 390, height: 844};
  await fireEvent(main as never, 'layout', {nativeEvent: {layout}, persist() {}});
}

let sandbox: Server | undefined;
let App: ComponentType;

async function showApp() {
  await getLibrary().render(<App />);
  await startServices();
}

/**
 * Mounts the app again without restarting it, as Android does when the user changes the text size, and iOS
 * after it has closed the app's window.
 */
export async function recreateActivity() {
  await getLibrary().cleanup();
  await showApp();
}

/** Restarts the app without showing it, as Android does for a push message. */
export async function loadApp() {
  if (!sandbox) {
    sandbox = await createSandbox('');
    process.env.EXPO_PUBLIC_SANDBOX_ADDRESS = `${await listen(sandbox, 0)}/api/`;
    sandbox.unref();
  }
  await endApp();
  jest.resetModules();
  const {Alert, AppRegistry} = getReactNative();
  jest.spyOn(Alert, 'alert');
  listenToReader();
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('#/app/index');
  App = register.mock.lastCall?.[1]() as ComponentType;
}

/** Restarts the app. Only what the phone has stored remains of an earlier run. */
export async function startApp() {
  await loadApp();
  await showApp();
}

export const find = (text: string | RegExp) => getLibrary().screen.findAllByText(text, {}, TIMEOUT);

/** Waits until a heading with this text gets the screen reader's focus. */
export const findFocusedHeading = (text: string) =>
  getLibrary().waitFor(() => {
    expect(device.spoken.findLast(line => line.startsWith('→'))).toContain(text);
  }, TIMEOUT);

/** Waits until the screen reader has spoken exactly these texts since the last call, in this order. */
export async function expectSpoken(...lines: string[]) {
  await getLibrary().waitFor(() => expect(device.spoken).toEqual(lines), TIMEOUT);
  device.spoken = [];
}

function listenToReader() {
  const {AccessibilityInfo} = getReactNative();
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mockImplementation(text => device.spoken.push(text));
  jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockImplementation(view => {
    const {'aria-label': label, children} = (view as unknown as {props: TextProps}).props;
    device.spoken.push(`→ ${label ?? [children].flat().join('')}`);
  });
}

/**
 * Waits until a button is enabled, and presses it. Buttons behind a sheet can't be pressed until it is gone.
 */
export async function press(name: string | RegExp, role = 'button') {
  const {fireEvent, screen, waitFor, within} = getLibrary();
  const button = await waitFor(() => {
    const sheet = screen.root?.queryAll(({type}) => type === 'Modal').at(-1);
    const [first] = (sheet ? within(sheet) : screen).getAllByRole(role, {name, disabled: false});
    // A guarded button ignores touches until its label has been visible for a moment.
    expect(getReactNative().StyleSheet.flatten(first?.props.style)?.pointerEvents).not.toBe('none');
    return first;
  }, TIMEOUT);
  await fireEvent.press(button as never);
}

export async function fill(label: string | RegExp, text: string) {
  const {fireEvent, screen} = getLibrary();
  await fireEvent.changeText(await screen.findByLabelText(label, {}, TIMEOUT), text);
}

/** Increases or decreases a value, as a screen reader does when the user swipes up or down. */
export async function adjust(label: string, actionName: 'increment' | 'decrement') {
  const {fireEvent, screen} = getLibrary();
  const adjustable = await screen.findByLabelText(label, {}, TIMEOUT);
  await fireEvent(adjustable, 'accessibilityAction', {nativeEvent: {actionName}});
}

/** The texts that the screen reader speaks while the user types a PIN. */
export const DIGITS_TYPED = [1, 2, 3, 4].map(count => `${count} de 4 dígitos`);

export async function typePin(pin: string) {
  for (const digit of pin) {
    await press(digit);
  }
}

export async function signIn() {
  await press('INICIAR SESIÓN');
  await fill('Ingresa tu número de teléfono', '+52 5512345678');
  await press('Continuar');
  await fill('Código', '12345');
  await press('CONTINUAR');
  await typePin('2580');
  await find('Crédito disponible');
}

/** Waits until no request is in flight. */
async function untilRequestsFinished() {
  const {results} = jest.mocked(fetch).mock;
  for (let seen = -1; seen < results.length; ) {
    seen = results.length;
    await getLibrary().act(async () => {
      await Promise.allSettled(results.map(({value}) => value));
      await new Promise(resolve => setTimeout(resolve, 20));
    });
  }
}

export async function openRoute(name: string, params?: object) {
  await getLibrary().act(async () => {
    getNavigation().navigateByName(name, params);
  });
  await untilRequestsFinished();
}

/** The calls of native modules and the hosts of requests that show that a third-party service is in use. */
export const SERVICES = [
  'FBSettings.initializeSDK',
  'NativeRNFBTurboAnalytics.logEvent',
  'NativeRNFBTurboConfig.fetchAndActivate',
  'NativeRNFBTurboCrashlytics.setUserId',
  'NativeRNFBTurboMessaging.getToken',
  'RNBranch.setIdentity',
  'SiftReactNative.setSiftConfig',
  'StripeSdk.initialise',
  'amazonaws.com',
];

export function getUsedServices(): string[] {
  const {NativeModules} = getReactNative();
  const addresses = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  return SERVICES.filter(service => {
    const [module = '', name = ''] = service.split('.');
    return module in NativeModules
      ? NativeModules[module][name].mock.calls.length > 0
      : addresses.some(address => address.includes(service));
  });
}

/** Returns whether an open screen contains a native view with this name. */
export const hasNativeView = (view: string): boolean =>
  Boolean(getLibrary().screen.root?.queryAll(({type}) => type === view).length);

/** Enters a complete card number in the payment service's card field. */
export async function completeCard(number: string) {
  device.cardNumber = number;
  const {fireEvent, screen} = getLibrary();
  const field = await screen.findByLabelText('Agregar tarjeta de débito', {}, TIMEOUT);
  await fireEvent(field, 'cardChange', {nativeEvent: {card: {complete: true}}});
}

/** Waits until the latest alert has this title. */
export const findAlert = (title: string) =>
  getLibrary().waitFor(
    () => expect(jest.mocked(getReactNative().Alert.alert).mock.lastCall?.[0]).toBe(title),
    TIMEOUT,
  );

export async function pressAlertButton(buttonText: string) {
  const {Alert} = getReactNative();
  const [, , buttons] = jest.mocked(Alert.alert).mock.lastCall ?? [];
  await getLibrary().act(async () => buttons?.find(({text}) => text === buttonText)?.onPress?.());
}
