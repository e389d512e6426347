import {pressDigit} from '#/components/pin/pinKeys';

test.each([
  ['', [['onChange', '7']]],
  [
    '123',
    [
      ['onChange', '1237'],
      ['onPinEntryComplete', '1237'],
    ],
  ],
  ['1234', []],
])('if the PIN entry contains "%s", typing 7 calls %j', (pinCode, expected) => {
  const calls: string[][] = [];
  pressDigit(
    {
      pinCode,
      onChange: pin => calls.push(['onChange', pin]),
      onPinEntryComplete: pin => calls.push(['onPinEntryComplete', pin]),
    },
    '7',
  );
  expect(calls).toEqual(expected);
});
