import {Alert} from 'react-native';
import {showAlert} from './showAlert';
import {showAlert as showOnPhone} from './showAlert.native';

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

test('of two alerts the first is read first, on a phone', () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  showOnPhone({title: 'Not known yet'});
  showOnPhone({title: 'It was made'});
  expect(show).toHaveBeenCalledTimes(1);
  show.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(show.mock.lastCall?.[0]).toBe('It was made');
});
