import {fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {recordPress} from '#/platform/presses';
import {PinEntryFrame} from './PinEntryFrame';

// Stop the clock, because on a busy machine, the taps would seem too slow for a double tap.
beforeEach(() => jest.useFakeTimers());

const onComplete = jest.fn();

function PinEntry({repeatedPin}: {repeatedPin?: string}) {
  const [pinCode, setPinCode] = useState('');
  return (
    <PinEntryFrame
      onChange={setPinCode}
      onPinEntryComplete={onComplete}
      pinCode={pinCode}
      repeatedPin={repeatedPin}
    />
  );
}

function tap(digits: string) {
  for (const digit of digits) {
    recordPress(100 * Number(digit), 0);
    fireEvent.click(screen.getByRole('button', {name: digit}));
  }
}

// Each PIN is typed at once after the last digit of the previous PIN, which is the first of these taps.
test.each([
  ['a wrong PIN, with a double tap on its last digit', '1', '12580', undefined, '2580'],
  ['a new PIN, with a double tap on its last digit', '1', '17391', '7391', '7391'],
  ['a new PIN that starts with its last digit', '7', '7397', '7397', '7397'],
  ['the new PIN 2222', '2', '2222', '2222', '2222'],
])('the PIN that is typed after %s is complete', (_name, last, taps, repeatedPin, expected) => {
  recordPress(100 * Number(last), 0);
  render(<PinEntry repeatedPin={repeatedPin} />);
  tap(taps);
  expect(onComplete.mock.calls.splice(0)).toEqual([[expected]]);
});
