import {Alert, AppState, type AppStateStatus, Platform} from 'react-native';
import {closeDialogs, showAlert} from './showAlert';
import {closeDialogs as closeOnPhone, showAlert as showOnPhone} from './showAlert.native';

test('of two alerts the first is read first, in a browser', () => {
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true;
  };
  const readShown = () => [...document.querySelectorAll('dialog[open] h2')].map(h => h.textContent);
  showAlert({title: 'Not known yet'});
  showAlert({title: 'It was made'});
  expect(readShown()).toEqual(['Not known yet']);
  document.querySelector('button')?.click();
  expect(readShown()).toEqual(['It was made']);
});

test('on a phone each alert is shown until it is answered, and one at a time', () => {
  jest.replaceProperty(Platform as {OS: string}, 'OS', 'android');
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  const readShown = () => show.mock.calls.map(([title]) => title);
  const setState = (state: AppStateStatus) => {
    jest.spyOn(AppState, 'currentState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  setState('background');
  showOnPhone({title: 'Not known yet'});
  showOnPhone({title: 'It was made'});
  expect(readShown()).toEqual([]);
  setState('active');
  expect(readShown()).toEqual(['Not known yet']);
  // Android may have lost it meanwhile.
  setState('background');
  setState('active');
  expect(readShown()).toEqual(['Not known yet', 'Not known yet']);
  for (const [, , buttons] of [...show.mock.calls]) {
    buttons?.[0]?.onPress?.();
  }
  expect(readShown().slice(2)).toEqual(['It was made']);
});

test.each([
  ['a browser', showAlert, closeDialogs],
  ['a phone', showOnPhone, closeOnPhone],
])('in %s, closing all dialogs answers those who wait, and leaves none', async (_, show, close) => {
  const shown = jest.spyOn(Alert, 'alert').mockReturnValue();
  const answer = jest.fn();
  const buttons = [
    {text: 'Pay', onPress: () => answer('Pay')},
    {text: 'Close', style: 'cancel' as const, onPress: () => answer('Close')},
  ];
  show({title: 'Pay twice?', buttons});
  show({title: 'And again?', buttons});
  shown.mockClear();
  await close();
  expect(answer.mock.calls).toEqual([['Close'], ['Close']]);
  expect(document.querySelector('dialog')).toBeNull();
  expect(shown).not.toHaveBeenCalled();
});
