import {render, screen} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';
import type {BillToPay} from '#/api/types/billPay';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import {CardMainSection} from '#/features/home/components/sections/CardMainSection';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {updateBillsToPay} from '../hub/actions';

const makeBills = (status: BillToPay['status'], count: number): BillToPay[] =>
  Array.from({length: count}, (_, index) => ({
    status,
    formattedAmount: {displayValue: `$${index}`},
    bill: {uuid: `${status} ${index}`, currencyCode: 'MXN'},
    billerProductToRemind: {
      uuid: 'reminder',
      accountId: '123',
      billerProduct: {
        title: 'Water',
        thumbnail: {imageUrl: ''},
        product: {uuid: 'water', title: 'Water'},
      },
    },
  }));

type Section = Pick<
  ComponentProps<typeof CardMainSection>,
  'cardItems' | 'sectionType' | 'embeddedSecondarySection'
>;

const withoutServices: Section = {cardItems: [], sectionType: 'MEDIUM_BANNER'};
const withServices: Section = {
  cardItems: [{uuid: 'power', name: 'Power'}],
  sectionType: 'GRID',
  embeddedSecondarySection: 'MEDIUM_BANNER',
};

test.each<[string, Section, hub: string, due: number, paid: number, buttons: string[]]>([
  [
    'all due bills',
    withoutServices,
    'on',
    4,
    2,
    ['View all', '$0', '$1', '$2', '$3', 'Manage bills'],
  ],
  ['a banner if no bill is due', withoutServices, 'on', 0, 2, ['View all', 'Manage services']],
  ['no bills if the bill-pay hub is off', withoutServices, 'off', 4, 2, []],
  [
    'at most three due and three paid bills below the services',
    withServices,
    'off',
    4,
    4,
    ['Power', 'Paid', 'Paid', 'Paid', '$0', '$1', '$2', 'Manage bills'],
  ],
  [
    'a card below the services if there are no bills',
    withServices,
    'off',
    0,
    0,
    ['Power', 'Add biller'],
  ],
])('the home screen shows %s', (_, section, hub, due, paid, expected) => {
  const store = createStore();
  const payload = {experiments: [{key: 'bill_pay_hub', value: hub}]} as BootstrapPayload;
  store.dispatch(gotBootstrapResponse(payload));
  const bills = [
    ...makeBills('CREATED', due),
    ...makeBills('PROCESSING', 1),
    ...makeBills('PAID', paid),
  ];
  store.dispatch(updateBillsToPay(bills));
  show(store, section);
  expect(readButtons()).toEqual(expected);
});

const show = (store: ReturnType<typeof createStore>, section: Section) =>
  render(
    <Provider store={store}>
      <CardMainSection
        isLastSection
        onCardClick={() => {}}
        onClickOverride={() => {}}
        sectionTitle=""
        {...section}
      />
    </Provider>,
  );

const readButtons = () =>
  screen.queryAllByRole('button').map(({textContent}) => textContent?.replace('Water', ''));
