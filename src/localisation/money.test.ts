import {
  adaptAmountStringToWire,
  amountE5ToDisplayValue,
  getValueFromAmount,
  PriceFormatter,
  readPrice,
  toFixed,
} from './money';

test.each([
  ['', 0],
  ['0', 0],
  ['100', 10000000],
  [' 12.34 ', 1234000],
  ['-5', -500000],
  ['1.005', 100000],
  ['2.675', 267000],
  ['0.125', 13000],
  ['12.345', 1235000],
])('the amount "%s" is sent to the back end as %d', (text, amountE5) => {
  expect(adaptAmountStringToWire(text, 'MXN')).toEqual({amountE5, currencyCode: 'MXN'});
});

test.each([
  '$12',
  'doce',
  '1,234.56',
  '1,2345',
  '12,34,5',
  '12 34',
  '0,500',
  '1.2.3',
  'Infinity',
  '1e21',
])('converting the invalid amount "%s" throws an error', text => {
  expect(() => adaptAmountStringToWire(text, 'MXN')).toThrow(TypeError);
});

test.each([
  ['$590.00', '590.00'],
  ['590.00 MXN', '590.00'],
  [' $ 1,249.50 M.N. ', '1249.50'],
  ['MX$1,249', '1249'],
  ['$1 249.00', '1249.00'],
  ['$MXN590.00', '590.00'],
  ['590 c/u', '590'],
  ['$590.00 2 piezas', '590.00'],
  ['-$50.00', '-50.00'],
  // The scripts of some shops calculate prices with more than two decimals.
  ['590.125', '590.125'],
  ['$12 USD', '$12 USD'],
  ['Gratis', 'Gratis'],
  ['', ''],
])('the price "%s" on a web page is read as %j', (text, price) => {
  expect(readPrice(text)).toBe(price);
});

test.each([
  ['12', '12.00'],
  ['.5', '0.50'],
  ['5.', '5.00'],
  ['5.000', '5.00'],
  ['12.3456', '12.35'],
  ['1,234', '1234.00'],
  ['$1,234,567.8', '1234567.80'],
  // Only a comma between thousands is removed, so that this isn't a hundred times the amount.
  ['12,50', '12.00'],
  ['', ''],
  [undefined, ''],
  ['abc', ''],
  ['0.00', ''],
  ['-5', ''],
  ['12345678901', ''],
])('the typed amount "%s" becomes "%s"', (text, fixed) => {
  expect(toFixed(text)).toBe(fixed);
});

test.each([
  [undefined, '0.00'],
  [999, '0.00'],
  [1000, '0.01'],
  [-500, '0.00'],
  [-50000, '-0.50'],
  [150000000, '1500.00'],
  [12345678901000, '123456789.01'],
])('the amount %d from the back end becomes %s pesos', (amountE5, text) => {
  expect(amountE5ToDisplayValue(amountE5, 'MXN')).toBe(text);
});

test.each([
  [300000, 3],
  [300001, 4],
  [99999, 1],
  [-250000, -2],
  [9007199254700001, 90071992548],
])('the amount %d from the back end is rounded up to %d pesos', (amountE5, pesos) => {
  expect(getValueFromAmount({amountE5, currencyCode: 'MXN'})).toBe(pesos);
});

test('prices have a dollar sign, and commas between the thousands', () => {
  expect([0, 1234.5, -2].map(PriceFormatter.format)).toEqual(['$0.00', '$1,234.50', '-$2.00']);
  expect([0.4, 1234.5].map(PriceFormatter.formatWhole)).toEqual(['$0', '$1,235']);
  expect(PriceFormatter.format(Number.NaN)).toBe('');
});
