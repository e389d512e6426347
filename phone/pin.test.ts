import {Platform, type ViewProps} from 'react-native';
import type {TestInstance} from 'test-renderer';
import {find, getLibrary, loggedErrors, signIn, startApp, TEST_TIMEOUT_MS} from './app';

const KEY_SIZE = 100;
const isAndroid = Platform.OS === 'android';

/** The keys that are being touched, in the order of their touches. */
let touchedKeys: TestInstance[] = [];
let responder: TestInstance | undefined;
let keys: TestInstance[];

/** Sends a touch event. On Android, the key under the first finger receives the events of all fingers. */
const sendTouch = (key: TestInstance, type: string) =>
  getLibrary().fireEvent((isAndroid && responder) || key, type, {
    nativeEvent: {pageX: keys.indexOf(key) * KEY_SIZE, pageY: 0},
    persist() {},
  });

async function touch(key: TestInstance) {
  touchedKeys.push(key);
  if (!responder) {
    responder = key;
    await sendTouch(key, 'responderGrant');
  }
  await sendTouch(key, 'touchStart');
}

async function endTouch(key: TestInstance) {
  touchedKeys = touchedKeys.filter(other => other !== key);
  const isReleased = isAndroid ? touchedKeys.length === 0 : responder === key;
  if (isReleased) {
    await sendTouch(key, 'responderRelease');
  }
  await sendTouch(key, 'touchEnd');
  if (isReleased) {
    responder = undefined;
  }
}

/** Gives the keys positions in a row, because this renderer has no layout. */
function placeKeysInRow() {
  const {View}: typeof import('react-native') = require('react-native');
  View.prototype.measure = function (this: {props: ViewProps}, callback) {
    const index = keys.findIndex(key => key.props.onTouchStart === this.props.onTouchStart);
    callback(0, 0, KEY_SIZE, KEY_SIZE, index * KEY_SIZE, 0);
  };
}

test(
  'a PIN can be typed with two thumbs, each touching before the other is lifted',
  async () => {
    await startApp();
    await signIn();
    await startApp();
    await find(/^Ingresa tu NIP/);
    keys = [...'2580'].map(name => getLibrary().screen.getByRole('button', {name}));
    placeKeysInRow();
    // Within `act`, the app only renders after all touches, as on a busy phone.
    await getLibrary().act(async () => {
      for (const [index, key] of keys.entries()) {
        await touch(key);
        const last = keys[index - 1];
        if (last) {
          await endTouch(last);
        }
      }
    });
    await find('Crédito disponible');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
