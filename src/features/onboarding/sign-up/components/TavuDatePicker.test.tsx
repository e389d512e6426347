import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {TavuDatePicker} from './TavuDatePicker';
import {ROW_HEIGHT} from './WheelColumn';

const initialDate = new Date(2008, 0, 31);
const {DateTimeFormat} = Intl;

// Simulates a phone in Cancún, where Hermes's `Date` and `Intl` apply different offsets to past dates.
beforeAll(() => {
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation(
      (locale, options) => new DateTimeFormat(locale, {timeZone: 'Pacific/Pago_Pago', ...options}),
    );
});

function Form() {
  const [date, setDate] = useState<Date>();
  return (
    <TavuDatePicker
      initialDate={initialDate}
      label="Birth date"
      onDateChange={setDate}
      value={date}
    />
  );
}

function turnWheel(column: string, row: number) {
  const wheel = screen.getByRole('slider', {name: column});
  wheel.scrollTop = row * ROW_HEIGHT;
  fireEvent.scroll(wheel);
  act(() => jest.advanceTimersByTime(500));
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<Form />);
  fireEvent.click(screen.getByRole('button', {name: /^Birth date/}));
});

afterEach(() => jest.useRealTimers());

test('closing the sheet without turning a wheel selects no date', () => {
  fireEvent.click(screen.getByRole('button', {name: 'Done'}));
  screen.getByRole('button', {name: 'Birth date: Select'});
});

test('when the wheels stop, they select a valid date', () => {
  turnWheel('Month', 1);
  screen.getByText('29/02/2008');
  turnWheel('Year', 0);
  const earliest = new Date().getFullYear() - 110;
  expect(screen.getByText(new RegExp(`/${earliest}$`))).toBeTruthy();
});

test('a date wheel that is still turning does not jump back to an earlier row', () => {
  const wheel = screen.getByRole('slider', {name: 'Year'});
  const pass = (row: number) => {
    wheel.scrollTop = row * ROW_HEIGHT;
    fireEvent.scroll(wheel);
  };
  pass(50);
  act(() => jest.advanceTimersByTime(110));
  // On a slow phone, scroll events arrive late, so the wheel seems to have stopped although it is still
  // turning.
  act(() => {
    pass(51);
    jest.advanceTimersByTime(20);
  });
  expect(wheel.scrollTop).toBe(51 * ROW_HEIGHT);
});
