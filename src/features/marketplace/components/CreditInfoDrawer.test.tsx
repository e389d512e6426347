import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {setCreditInfoDrawerShowed} from '../actions';
import {CreditInfoDrawer} from './CreditInfoDrawer';

const balance = (displayValue: string) => ({available: {displayValue}});

test.each([
  ['opens', 'the shop has its own credit', {marketplace: balance('$900.00')}, 1],
  ['stays closed', "the shop's credit is unknown", {}, 0],
])('the explanation of the credit %s if %s', async (_, __, credit, count) => {
  const store = createStore();
  const creditBalance = {total: balance('$5,000.00'), ...credit};
  store.dispatch(gotBootstrapResponse({creditBalance} as never));
  render(
    <Provider store={store}>
      <CreditInfoDrawer />
    </Provider>,
  );
  await act(async () => store.dispatch(setCreditInfoDrawerShowed(false)));
  expect(screen.queryAllByText(/You can only use it in the Store section/)).toHaveLength(count);
});
