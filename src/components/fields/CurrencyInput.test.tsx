import {fireEvent, render, screen} from '@testing-library/react';
import {CurrencyInput} from '#/components/fields/CurrencyInput';

const field = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (text: string) => fireEvent.change(field(), {target: {value: text}});
const blur = () => fireEvent.blur(field());

test.each([
  ['12.5', '12.50', '$12.50'],
  ['1,234.56', '1234.56', '$1,234.56'],
  ['1 500', '1500.00', '$1,500.00'],
  ['12,50', '12.50', '$12.50'],
  ['$80', '80.00', '$80.00'],
  ['0', '', ''],
  ['1,500', '1500.00', '$1,500.00'],
])('typing %s enters the amount %s', (typed, rawText, maskedText) => {
  const onValueChange = jest.fn();
  render(<CurrencyInput onValueChange={onValueChange} value="" />);
  type(typed);
  blur();
  expect(onValueChange.mock.calls).toEqual([[{rawText, maskedText}]]);
  expect(field().value).toBe(maskedText);
});

test('an ambiguous amount shows an error after the field has lost the focus', () => {
  const {rerender} = render(<CurrencyInput value="15.00" />);
  fireEvent.focus(field());
  type('$15 mi');
  rerender(<CurrencyInput value="" />);
  expect(field().value).toBe('$15 mi');
  expect(screen.queryByRole('alert')).toBeNull();
  blur();
  expect(field().value).toBe('$15 mi');
  expect(screen.getByRole('alert').textContent).toMatch('1,234.50');
});

test('the field keeps a half-typed amount until the parent passes another amount', () => {
  const {rerender} = render(<CurrencyInput value="150" />);
  expect(field().value).toBe('$150.00');
  type('$12.');
  rerender(<CurrencyInput focused value="150" />);
  expect(field().value).toBe('$12.');
  rerender(<CurrencyInput value="12.00" />);
  expect(field().value).toBe('$12.');
  rerender(<CurrencyInput value="99" />);
  expect(field().value).toBe('$99.00');
  rerender(<CurrencyInput value="" />);
  expect(field().value).toBe('');
});

test('the user can insert or delete a digit at any position of an amount', () => {
  const onValueChange = jest.fn();
  render(<CurrencyInput onValueChange={onValueChange} value="12345.67" />);
  const digits = '12345.67';
  const corrections = [...digits].flatMap((_, place) => [
    digits.slice(0, place) + digits.slice(place + 1),
    `${digits.slice(0, place)}8${digits.slice(place)}`,
  ]);
  const entered = corrections.map(corrected => {
    fireEvent.focus(field());
    type('$12345.67');
    expect(field().value).toBe('$12345.67');
    type(`$${corrected}`);
    blur();
    return onValueChange.mock.lastCall?.[0].rawText;
  });
  expect(entered).toEqual(corrections.map(corrected => Number(corrected).toFixed(2)));
});

test('a misplaced dollar sign or comma does not prevent further typing', () => {
  const onType = jest.fn();
  render(<CurrencyInput onType={onType} value="" />);
  for (const [typed, shown, rawText] of [
    ['1', '$1', '1.00'],
    ['2$1', '2$1', '21.00'],
    ['$$80', '$80', '80.00'],
    ['$1,500', '$1500', '1500.00'],
    ['$1500,000', '$1500000', '1500000.00'],
    ['$0,500', '$0,500', ''],
    ['$1.234,567', '$1.234,567', '1234.57'],
  ]) {
    type(typed ?? '');
    expect(field().value).toBe(shown);
    expect(onType.mock.lastCall?.[0].rawText).toBe(rawText);
  }
});

test('an amount has no commas while its field has the focus', () => {
  render(<CurrencyInput value="2500" />);
  expect(field().value).toBe('$2,500.00');
  fireEvent.focus(field());
  expect(field().value).toBe('$2500');
});
