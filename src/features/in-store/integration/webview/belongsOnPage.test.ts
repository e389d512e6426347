import {belongsOnPage} from './belongsOnPage';

const SHOP = 'https://www.shop.example/home';
const PAY = '^https://pay\\.partner\\.example/order';

test.each([
  ['/checkout', 'https://shop.example/checkout', true],
  ['/checkout', 'https://secure.shop.example/checkout', true],
  ['/checkout', 'https://shop.example/basket', false],
  ['/checkout', 'https://offer.example/?x=/checkout', false],
  ['/checkout', 'https://checkout.offer.example/', false],
  ['.*checkout.*', 'https://checkout.example/', false],
  ['https://.+/checkout', 'https://offer.example/checkout', false],
  ['\\.example/checkout', 'https://offer.example/checkout', false],
  [PAY, 'https://pay.partner.example/order/7', true],
  [PAY, 'http://pay.partner.example/order/7', false],
  ['https:\\/\\/pay\\.partner\\.example\\/', 'https://pay.partner.example/order', true],
  ['pay.partner.example/order', 'https://pay.partner.example/order', true],
  ['pay.partner.example/order', 'https://pay-partner.example/order', false],
  ['pay.partner.example/order', 'https://offer.example/?pay.partner.example/order', false],
  ['', 'https://shop.example/', false],
  [undefined, 'https://shop.example/', false],
  ['(', 'https://shop.example/(', false],
])('a script for %j belongs on %s: %s', (pattern, address, belongs) => {
  expect(belongsOnPage(pattern, SHOP, address)).toBe(belongs);
});
