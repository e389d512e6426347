import {isPageOfSite} from '#/platform/isPageOfSite';
import {isAllowedOnPage} from './isAllowedOnPage';

const isMerchantPage = (address: string) => isPageOfSite('https://www.shop.example/home', address);
const PAYMENT_PATTERN = '^https://pay\\.partner\\.example/order';

test.each([
  ['/checkout', 'https://shop.example/checkout', true],
  ['/checkout', 'https://secure.shop.example/checkout', true],
  ['/checkout', 'https://shop.example/basket', false],
  ['/checkout', 'https://offer.example/?x=/checkout', false],
  ['/checkout', 'https://checkout.offer.example/', false],
  ['.*checkout.*', 'https://checkout.example/', false],
  ['https://.+/checkout', 'https://offer.example/checkout', false],
  ['\\.example/checkout', 'https://offer.example/checkout', false],
  [PAYMENT_PATTERN, 'https://pay.partner.example/order/7', true],
  [PAYMENT_PATTERN, 'http://pay.partner.example/order/7', false],
  ['https:\\/\\/pay\\.partner\\.example\\/', 'https://pay.partner.example/order', true],
  ['pay.partner.example/order', 'https://pay.partner.example/order', true],
  ['pay.partner.example/order', 'https://pay-partner.example/order', false],
  ['pay.partner.example/order', 'https://offer.example/?pay.partner.example/order', false],
  ['.*pay\\.partner\\.example/order', 'https://pay.partner.example/order', true],
  ['.*pay\\.partner\\.example/order', 'https://repay.partner.example/order', false],
  ['^https?://(www\\.)?pay\\.partner\\.example/', 'https://www.pay.partner.example/', true],
  ['^https?://(www\\.)?pay\\.partner\\.example/', 'http://pay.partner.example/', false],
  ['^https?://[^/]*pay\\.partner\\.example', 'https://pay.partner.example.offer.example/', false],
  ['/checkout\\.do', 'https://checkout.do/', false],
  ['', 'https://shop.example/', false],
  [undefined, 'https://shop.example/', false],
  ['(', 'https://shop.example/(', false],
])('whether a script with the URL pattern %j may run on %s: %s', (pattern, address, isAllowed) => {
  expect(isAllowedOnPage(pattern, address, isMerchantPage)).toBe(isAllowed);
});
