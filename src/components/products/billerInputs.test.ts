import {maybeMapSupportedInputs} from './billerInputs';

test.each([
  ['999 999', 'NUMERIC', '000 000', null, null],
  ['XX-999', 'NUMERIC', '**-000', null, null],
  ['999?99', 'NUMERIC', '000[00]', 3, 5],
  ['999?99', 'ALPHANUMERIC', '***[**]', 3, 5],
  ['99?99?9', 'NUMERIC', '00[00]', 2, 4],
  ['999?', 'NUMERIC', '000[]', 3, 3],
  ['09', 'ALPHANUMERIC', '**', null, null],
])(
  'the mask %j for the keyboard type %s is converted to %j',
  (originalMask, keyboardType, mask, minDigits, maxDigits) => {
    const input = {type: 'ACCOUNT_NUMBER' as const, mask: originalMask, keyboardType};
    const product = {uuid: 'luz', title: 'Luz', supportedInputs: [input]};
    const isRange = minDigits !== null;
    expect(maybeMapSupportedInputs(product).supportedInputs).toEqual([
      {...input, mask, originalMask, isRange, minDigits, maxDigits},
    ]);
    // The conversion must not change the original product, because other code may use it.
    expect(product.supportedInputs).toEqual([{...input, mask: originalMask}]);
  },
);
