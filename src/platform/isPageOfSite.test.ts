import {isPageOfSite} from './isPageOfSite';

test.each([
  ['https://moda.example/bolsa?x=1', true],
  ['https://tienda.moda.example/', true],
  ['http://moda.example/', false],
  ['https://moda.example.otro.example/', false],
  ['https://otramoda.example/', false],
  ['https://moda.example@otro.example/', false],
  ['javascript:alert(1)', false],
  ['bolsa', false],
])('%s is a page of the site: %s', (address, isPage) => {
  expect(isPageOfSite('https://moda.example/inicio', address)).toBe(isPage);
  expect(isPageOfSite('https://www.moda.example/', address)).toBe(isPage);
});

test('a site without encryption includes no subdomains', () => {
  const isPage = (address: string) => isPageOfSite('http://moda.example/inicio', address);
  expect(isPage('http://moda.example/pagar')).toBe(true);
  expect(isPage('http://tienda.moda.example/pagar')).toBe(false);
});
