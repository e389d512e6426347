import {readDateDigits} from '#/localisation/typedText';
import {readTypedDate} from './typedDate';

test.each([
  ['2', '2', undefined],
  ['2412', '24/12', undefined],
  ['24121990', '24/12/1990', new Date(1990, 11, 24)],
  ['1/2/1990', '01/02/1990', new Date(1990, 1, 1)],
  ['01.02.1990 ', '01/02/1990', new Date(1990, 1, 1)],
  ['1990-12-24', '24/12/1990', new Date(1990, 11, 24)],
  ['31021990', '31/02/1990', undefined],
])('typing "%s" shows "%s", which is the date %s', (typed, text, date) => {
  expect(readDateDigits(typed)).toBe(text);
  expect(readTypedDate(text)).toEqual(date);
});
