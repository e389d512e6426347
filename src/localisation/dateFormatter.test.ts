import {dateFormatter} from './dateFormatter';

test.each([
  ['2026-12-24', 'es-MX', '24 dic 2026', '24 de diciembre de 2026'],
  ['24/12/2026', 'es-MX', '24 dic 2026', '24 de diciembre de 2026'],
  ['2026-12-24T12:00', 'en', 'Dec 24, 2026', 'December 24, 2026'],
  ['soon', 'es-MX', '', ''],
])('%s in %s is "%s", or at length "%s"', (date, locale, short, long) => {
  expect(dateFormatter(date, locale)).toBe(short);
  expect(dateFormatter(date, locale, 'long')).toBe(long);
});
