import type {TestInstance} from 'test-renderer';
import {complaints, find, getLibrary, LONGEST_RUN_MS, signIn, startApp} from './app';

/** What React Native sends: each touch to its key, but presses for the first finger alone. */
let pressing: TestInstance | undefined;

const send = (key: TestInstance, type: string) =>
  getLibrary().fireEvent(key, type, {nativeEvent: {}, persist() {}, preventDefault() {}});

async function touch(key: TestInstance) {
  if (!pressing) {
    pressing = key;
    await send(key, 'responderGrant');
  }
  await send(key, 'touchStart');
}

async function lift(key: TestInstance) {
  if (pressing === key) {
    pressing = undefined;
    await send(key, 'responderRelease');
  }
  await send(key, 'touchEnd');
}

test(
  'a PIN is typed by two thumbs, each down before the other is up',
  async () => {
    await startApp();
    await signIn();
    await startApp();
    await find(/^Ingresa tu NIP/);
    const keys = [...'2580'].map(name => getLibrary().screen.getByRole('button', {name}));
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
    expect(complaints).toEqual([]);
  },
  LONGEST_RUN_MS,
);
