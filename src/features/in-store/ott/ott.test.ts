import {toCents} from './toCents';
import {toPurchaseDetails} from './toPurchaseDetails';

test.each([
  ['$9.50', '950'],
  ['1,250', '125000'],
  ['1,234.50 MXN', '123450'],
  ['0.125', '13'],
  ['0.004', '0'],
  ['-0.125', '-13'],
  ['1.2.3', '120'],
  ['', 'NaN'],
  ['US$59.00', 'NaN'],
])('the amount %j is converted to %s cents', (pesos, cents) => {
  expect(toCents(pesos)).toBe(cents);
});

test.each([
  ['1,299.90', 129_990_000],
  [1299.9, 129_990_000],
  [' 45 MXN', 4_500_000],
  ['$590.00', 59_000_000],
])('an item that costs %j on a page is sent with its exact price', (price, amountE5) => {
  const items = [{name: 'Bolsa', price, quantity: '2 piezas'}];
  expect(toPurchaseDetails({items, userName: 'Ana'})).toEqual({
    items: [{name: 'Bolsa', price: {amountE5, currencyCode: 'MXN'}, quantity: 2}],
    userName: 'Ana',
  });
});

test('order details are sent without items or quantities, but not without prices', () => {
  expect(toPurchaseDetails({address: 'Roma 1'})).toEqual({address: 'Roma 1'});
  const uncounted = toPurchaseDetails({items: [{price: 1, quantity: 'some'}]});
  expect(uncounted?.items?.[0]?.quantity).toBeNull();
  for (const price of ['', ' ', '$', 'Gratis', undefined]) {
    expect(toPurchaseDetails({items: [{price}]})).toBeNull();
  }
  expect(toPurchaseDetails({items: 'Bolsa' as never})).toBeNull();
});
