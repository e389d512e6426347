import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {TavuDatePicker} from './TavuDatePicker';
import {ROW_HEIGHT} from './WheelColumn';

const initialDate = new Date(2008, 0, 31);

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

function turn(column: string, row: number) {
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

test('the date that is shown can be taken as it is', () => {
  fireEvent.click(screen.getByRole('button', {name: 'Done'}));
  screen.getByText('January 31, 2008');
});

test('a wheel that has stopped changes the date, to one that exists', () => {
  turn('Month', 1);
  screen.getByText('February 29, 2008');
  turn('Year', 0);
  const earliest = new Date().getFullYear() - 110;
  expect(screen.getByText(new RegExp(`^\\w+ \\d+, ${earliest}$`))).toBeTruthy();
});

test('a wheel that goes on turning is not pulled back to a row that it has passed', () => {
  const wheel = screen.getByRole('slider', {name: 'Year'});
  const pass = (row: number) => {
    wheel.scrollTop = row * ROW_HEIGHT;
    fireEvent.scroll(wheel);
  };
  pass(50);
  act(() => jest.advanceTimersByTime(110));
  // A busy phone hears of the next row just when the last one seems to have settled.
  act(() => {
    pass(51);
    jest.advanceTimersByTime(20);
  });
  expect(wheel.scrollTop).toBe(51 * ROW_HEIGHT);
});

test('a date can be typed, and one that does not exist is not taken', () => {
  const field = screen.getByLabelText('Day/month/year');
  const type = (text: string) => fireEvent.change(field, {target: {value: text}});
  type('29021989');
  fireEvent.click(screen.getByRole('button', {name: 'Done'}));
  screen.getByText(/^Write a date/);
  type('28021989');
  expect(screen.getByRole('slider', {name: 'Month'}).getAttribute('aria-valuetext')).toBe(
    'February',
  );
  fireEvent.click(screen.getByRole('button', {name: 'Done'}));
  screen.getByText('February 28, 1989');
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByLabelText('Day/month/year')).toBeNull();
});
