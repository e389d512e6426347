import {readPhoneNumber} from './phoneNumber';
import {readCode, readCurp, readDigits, readWords} from './typedText';

const cleaners = {
  smsCode: (text: string) => readDigits(text, 5),
  'smsCode (previously 12945)': (text: string) => readDigits(text, 5, '12945'),
  code: readCode,
  clabe: (text: string) => readDigits(text),
  curp: readCurp,
  phone: (text: string) => readPhoneNumber(text).number,
  name: readWords,
  search: readWords,
};

test.each<[keyof typeof cleaners, string, string]>([
  ['smsCode', '123 45', '12345'],
  ['smsCode', '123-45 ', '12345'],
  ['smsCode', 'Tu código es 12345. Vence en 10 minutos.', '12345'],
  ['smsCode', '\uff11\uff12345', '12345'],
  // To correct a digit, the user first inserts the new one and then deletes the wrong one. Until then, the
  // code has one digit too many.
  ['smsCode (previously 12945)', '129345', '129345'],
  ['smsCode (previously 12945)', '129456', '12945'],
  ['code', ' ABC-123 ', 'ABC123'],
  ['clabe', 'CLABE: 646 180 15512340010 1', '646180155123400101'],
  // A CLABE with too many digits stays unchanged, because a shortened one could belong to another account.
  ['clabe', '6461801551234001019', '6461801551234001019'],
  ['curp', ' rala750719mjcmnn07 ', 'RALA750719MJCMNN07'],
  ['phone', '\u202a+52\u00a055\u00a08765\u00a04321\u202c', '+525587654321'],
  ['phone', 'Cel. 044 (55) 8765-4321', '+525587654321'],
  ['name', ' Jose\u0301  Luis ', 'José Luis'],
  ['name', 'D\u2019Angelo ', "D'Angelo"],
  ['search', 'Calle \u201cLa Cruz\u201d 3\u00ba \u2013 B\u00a0', 'Calle "La Cruz" 3º - B'],
])('in the field for the %s, "%s" becomes "%s"', (field, pasted, expected) => {
  expect(cleaners[field](pasted)).toBe(expected);
});
