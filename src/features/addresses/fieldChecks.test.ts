import {getFieldError} from './fieldChecks';

const MISSING = 'Fill in this field';
const INVALID = expect.stringMatching(/only letters/);

test.each([
  ['Calle Ñandú #12, 3° B & C/o: "Casa" ¿sí', null],
  ['   ', MISSING],
  [null, MISSING],
  ['Calle (norte)', INVALID],
  ['20 €', INVALID],
  ['L’Ermita', INVALID],
  ['Casa 🏠', INVALID],
  ['¿Cuál?', INVALID],
])('the text %j has the error: %s', (text, error) => {
  expect(getFieldError(text)).toEqual(error);
});
