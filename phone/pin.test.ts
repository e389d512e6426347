import {Platform, type ViewProps} from 'react-native';
import type {TestInstance} from 'test-renderer';
import {find, getLibrary, loggedErrors, signIn, startApp, TEST_TIMEOUT_MS} from './app';

const KEY_SIZE = 100;
const isAndroid = Platform.OS === 'android';

/** The fingers' keys in the order of their touches. The first alone presses. */
let touched: TestInstance[] = [];
let pressing: TestInstance | undefined;
let keys: TestInstance[];

/** Each key hears of its own touches, but on Android the first finger's key hears of all. */
const send = (key: TestInstance, type: string) =>
  getLibrary().fireEvent((isAndroid && pressing) || key, type, {
    nativeEvent: {pageX: keys.indexOf(key) * KEY_SIZE, pageY: 0},
    persist() {},
  });

async function touch(key: TestInstance) {
  touched.push(key);
  if (!pressing) {
    pressing = key;
    await send(key, 'responderGrant');
  }
  await send(key, 'touchStart');
}

async function lift(key: TestInstance) {
  touched = touched.filter(other => other !== key);
  const isReleased = isAndroid ? touched.length === 0 : pressing === key;
  if (isReleased) {
    await send(key, 'responderRelease');
  }
  await send(key, 'touchEnd');
  if (isReleased) {
    pressing = undefined;
  }
}

/** This renderer has no layout: the keys stand in a row. */
function layOut() {
  const {View}: typeof import('react-native') = require('react-native');
  View.prototype.measure = function (this: {props: ViewProps}, callback) {
    const index = keys.findIndex(key => key.props.onTouchStart === this.props.onTouchStart);
    callback(0, 0, KEY_SIZE, KEY_SIZE, index * KEY_SIZE, 0);
  };
}

test(
  'a PIN is typed by two thumbs, each down before the other is up',
  async () => {
    await startApp();
    await signIn();
    await startApp();
    await find(/^Ingresa tu NIP/);
    keys = [...'2580'].map(name => getLibrary().screen.getByRole('button', {name}));
    layOut();
    // The app is too busy to draw meanwhile.
    await getLibrary().act(async () => {
      for (const [index, key] of keys.entries()) {
        await touch(key);
        const last = keys[index - 1];
        if (last) {
          await lift(last);
        }
      }
    });
    await find('Crédito disponible');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
