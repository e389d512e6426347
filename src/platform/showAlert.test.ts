import {Alert, AppState, type AppStateStatus, Platform} from 'react-native';
import {closeDialogs, showAlert} from './showAlert';
import {closeDialogs as closeOnPhone, showAlert as showOnPhone} from './showAlert.native';

test('in a browser, a second alert waits until the first is closed', () => {
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true;
  };
  const readTitles = () =>
    [...document.querySelectorAll('dialog[open] h2')].map(h => h.textContent);
  showAlert({title: 'Not known yet'});
  showAlert({title: 'It was made'});
  expect(readTitles()).toEqual(['Not known yet']);
  document.querySelector('button')?.click();
  expect(readTitles()).toEqual(['It was made']);
});

test('on a phone, an open alert opens again when the user returns to the app', () => {
  jest.replaceProperty(Platform as {OS: string}, 'OS', 'android');
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  const readTitles = () => show.mock.calls.map(([title]) => title);
  const setState = (state: AppStateStatus) => {
    jest.spyOn(AppState, 'currentState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  setState('background');
  showOnPhone({title: 'Not known yet'});
  showOnPhone({title: 'It was made'});
  expect(readTitles()).toEqual([]);
  setState('active');
  expect(readTitles()).toEqual(['Not known yet']);
  // Android may have closed the alert while the user was in another app, so it opens again.
  setState('background');
  setState('active');
  expect(readTitles()).toEqual(['Not known yet', 'Not known yet']);
  for (const [, , buttons] of [...show.mock.calls]) {
    buttons?.[0]?.onPress?.();
  }
  expect(readTitles().slice(2)).toEqual(['It was made']);
});

test.each([
  ['in a browser', showAlert, closeDialogs],
  ['on a phone', showOnPhone, closeOnPhone],
])('%s, closing all alerts presses their cancel buttons', async (_, show, close) => {
  const shown = jest.spyOn(Alert, 'alert').mockReturnValue();
  const press = jest.fn();
  const buttons = [
    {text: 'Pay', onPress: () => press('Pay')},
    {text: 'Close', style: 'cancel' as const, onPress: () => press('Close')},
  ];
  show({title: 'Pay twice?', buttons});
  show({title: 'And again?', buttons});
  shown.mockClear();
  await close();
  expect(press.mock.calls).toEqual([['Close'], ['Close']]);
  expect(document.querySelector('dialog')).toBeNull();
  expect(shown).not.toHaveBeenCalled();
});
