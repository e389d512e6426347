import {isPageOfSite} from './isPageOfSite';

test.each([
  ['https://moda.example/bolsa?x=1', 'is'],
  ['https://tienda.moda.example/', 'is'],
  ['http://moda.example/', 'is not'],
  ['https://moda.example.otro.example/', 'is not'],
  ['https://otramoda.example/', 'is not'],
  ['https://moda.example@otro.example/', 'is not'],
  ['javascript:alert(1)', 'is not'],
  ['bolsa', 'is not'],
])('%s %s a page of https://moda.example', (address, verb) => {
  expect(isPageOfSite('https://moda.example/inicio', address)).toBe(verb === 'is');
  expect(isPageOfSite('https://www.moda.example/', address)).toBe(verb === 'is');
});

test('an unencrypted subdomain is not a page of an unencrypted site', () => {
  const isPage = (address: string) => isPageOfSite('http://moda.example/inicio', address);
  expect(isPage('http://moda.example/pagar')).toBe(true);
  expect(isPage('http://tienda.moda.example/pagar')).toBe(false);
});
