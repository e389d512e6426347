import {describeDebt, getSignButtonText} from './readDebt';

const payments = ['31 de diciembre', '15 de enero', '31 de enero'].map(label => ({
  label,
  value: '$104.00',
}));
const loan = {
  breakdown: [
    {label: 'Monto', value: '$300.00'},
    {label: 'Total', value: '$312.00'},
  ],
  schedule: payments,
};
const plan = {installments: 3, isUpfrontPaymentRequired: false};

test.each([
  [
    'a loan with a later first payment',
    loan,
    plan,
    ['First payment due on: 31 de diciembre, $104.00', 'Total: $312.00'],
  ],
  [
    'a loan whose first payment is charged today',
    loan,
    {...plan, isUpfrontPaymentRequired: true},
    ['Paid today: $104.00', 'Upcoming payment: 15 de enero, $104.00', 'Total: $312.00'],
  ],
  [
    'a loan that is charged in full today',
    {...loan, schedule: payments.slice(0, 1)},
    {installments: 1, isUpfrontPaymentRequired: true},
    ['Paid today: $312.00'],
  ],
  [
    'a purchase without instalments',
    {...loan, schedule: []},
    {installments: 0, isUpfrontPaymentRequired: false},
    ['Paid today: $312.00'],
  ],
])('the description of %s lists its amounts and dates', (_, terms, chosen, lines) => {
  expect(describeDebt(terms, chosen).split('\n')).toEqual(lines);
});

test('the button that signs a loan shows the total, if it is known', () => {
  expect([getSignButtonText(loan), getSignButtonText({}), getSignButtonText()]).toEqual([
    'Confirm for $312.00',
    'Confirm',
    'Confirm',
  ]);
});
