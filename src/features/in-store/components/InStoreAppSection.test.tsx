import {render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {LoanDetails} from '#/api/types/loans';
import {createStore} from '#/testing/store';
import {setInStoreLoans} from '../ott/actions';
import {InStoreAppSection} from './InStoreAppSection';

const makeLoan = (cardNumber?: string) =>
  ({
    overview: {
      amount: {value: {displayValue: '$80.00'}},
      virtualCardDetails: cardNumber && {cardNumber},
    },
  }) as LoanDetails;

test.each([
  ['the card of the latest purchase', [makeLoan('1111'), makeLoan('2222')], 'Tavu *2222'],
  [
    'how to pay, if the latest purchase has no card',
    [makeLoan('1111'), makeLoan()],
    'How to pay in store',
  ],
  ['how to pay, if there are no purchases', [], 'How to pay in store'],
])('the section for physical shops shows %s', (_what, loans, text) => {
  const store = createStore();
  store.dispatch(setInStoreLoans(loans));
  render(
    <Provider store={store}>
      <InStoreAppSection />
    </Provider>,
  );
  screen.getByText(text);
});
