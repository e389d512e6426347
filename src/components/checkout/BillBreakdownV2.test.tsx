import {render} from '@testing-library/react';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';

const lineItems = [
  {label: 'Pay today', value: '$500.00'},
  {label: 'Purchase', value: '$4,438.00'},
];
const loanInfo = {schedule: [], notes: [], breakdownLabel: 'From the loan'};

test.each([
  ['no selected plan', undefined, ['From the loan', 'Purchase', '$4,438.00']],
  ['a selected plan', {title: '10 payments'}, ['10 payments', 'Purchase', '$4,438.00']],
  ['a selected plan without a title', {title: ''}, ['Purchase', '$4,438.00']],
  [
    'an upfront payment',
    {title: '10 payments', isUpfrontPaymentRequired: true},
    ['10 payments', 'Pay today', '$500.00', 'Purchase', '$4,438.00'],
  ],
])(
  'the breakdown of a loan with %s shows the matching title and costs',
  (_, selectedPaymentOption, texts) => {
    const {container} = render(
      <BillBreakdownV2 {...{lineItems, loanInfo, selectedPaymentOption}} />,
    );
    expect(container.textContent).toBe(texts.join(''));
  },
);
