import {fireEvent, render, screen} from '@testing-library/react';
import {CurrencyInput} from '#/components/fields/CurrencyInput';

const field = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (text: string) => fireEvent.change(field(), {target: {value: text}});
const blur = () => fireEvent.blur(field());

test.each([
  ['12.5', '12.50', '$12.50'],
  ['1,234.56', '1234.56', '$1234.56'],
  ['$$80', '80.00', '$80.00'],
  ['0', '', ''],
])('typing %s enters the amount %s', (typed, rawText, maskedText) => {
  const onValueChange = jest.fn();
  render(<CurrencyInput onValueChange={onValueChange} value="" />);
  type(typed);
  blur();
  expect(onValueChange.mock.calls).toEqual([[{rawText, maskedText}]]);
  expect(field().value).toBe(maskedText);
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
