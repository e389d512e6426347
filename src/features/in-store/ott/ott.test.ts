import {isPageOfMerchant} from './isPageOfMerchant';
import {readPurchaseDetails} from './purchaseDetails';
import {toCents} from './toCents';

test.each([
  ['$9.50', '950'],
  ['1,250', '125000'],
  ['0.125', '13'],
  ['0.004', '0'],
  ['-0.125', '-13'],
  ['1.2.3', '120'],
  ['', 'NaN'],
])('%j is %s cents', (pesos, cents) => {
  expect(toCents(pesos)).toBe(cents);
});

test.each([
  ['https://moda.example/bolsa?x=1', true],
  ['https://tienda.moda.example/', true],
  ['http://moda.example/', false],
  ['https://moda.example.otro.example/', false],
  ['https://otramoda.example/', false],
  ['https://moda.example@otro.example/', false],
  ['javascript:alert(1)', false],
  ['bolsa', false],
])('%s is a page of the merchant: %s', (address, isPage) => {
  expect(isPageOfMerchant('https://moda.example/inicio', address)).toBe(isPage);
});

test.each([
  ['1,299.90', 129_990_000],
  [1299.9, 129_990_000],
  [' 45 MXN', 4_500_000],
])('an item that costs %j on a page is sent with its price in full', (price, amountE5) => {
  const items = [{name: 'Bolsa', price, quantity: '2 piezas'}];
  expect(readPurchaseDetails({items, userName: 'Ana'})).toEqual({
    items: [{name: 'Bolsa', price: {amountE5, currencyCode: 'MXN'}, quantity: 2}],
    userName: 'Ana',
  });
});

test('an order is sent without items and without a count, but not without a price', () => {
  expect(readPurchaseDetails({address: 'Roma 1'})).toEqual({address: 'Roma 1'});
  const uncounted = readPurchaseDetails({items: [{price: 1, quantity: 'some'}]});
  expect(uncounted?.items?.[0]?.quantity).toBeNull();
  expect(readPurchaseDetails({items: [{price: '$199.90'}]})).toBeNull();
  expect(readPurchaseDetails({items: 'Bolsa' as never})).toBeNull();
});
