import {suggestEmailAddress} from './validateEmailSpelling';

test.each([
  ['ana@gmial.com', 'ana@gmail.com'],
  ['ana@hotmall.cm', 'ana@hotmail.com'],
  ['ana@yahoo.co', 'ana@yahoo.com'],
  ['ana@correo.nt', 'ana@correo.net'],
  ['José.Muñoz@correo.mx', 'Jose.Munoz@correo.mx'],
  ['ana@gmail.com', null],
  // No correction is suggested if the address exists, or if the intended one can't be guessed.
  ['ana@hotmail.co.uk', null],
  ['ana@tavu.example', null],
  ['ana', null],
])('the suggested correction of "%s" is %s', (typed, meant) => {
  expect(suggestEmailAddress(typed)).toBe(meant);
});
