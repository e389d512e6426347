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

test('the prices of a page are sent in full, or not at all', () => {
  const sent = (price: string | number) =>
    readPurchaseDetails({items: [{name: 'Bolsa', price, quantity: '2 piezas'}], userName: 'Ana'});
  const item = {name: 'Bolsa', price: {amountE5: 129_990_000, currencyCode: 'MXN'}, quantity: 2};
  expect(sent('1,299.90')).toEqual({items: [item], userName: 'Ana'});
  expect(sent(1299.9)).toEqual({items: [item], userName: 'Ana'});
  expect(sent('gratis')).toBeNull();
});
