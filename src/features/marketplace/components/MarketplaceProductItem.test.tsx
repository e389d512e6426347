import {render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {MarketplaceProductItem} from './MarketplaceProductItem';

test.each([
  ['treatment_a', 1232.3, /\$1,232.30 per quincena/],
  ['treatment_a', '$1,232', /\$1,232 per quincena/],
  ['treatment_b', 1232.3, /6 payments of \$1,232.30/],
])('with the experiment variant %s, a tile shows the amount %j as money', (...values) => {
  const [value, amount, instalment] = values;
  const store = createStore();
  const experiments = [{key: 'marketplace_as_low_as', value}];
  store.dispatch(gotBootstrapResponse({experiments}));
  render(
    <Provider store={store}>
      <MarketplaceProductItem
        asLowAsInstallment={{amount: amount as number, installments: 6}}
        discounts={[{rule: {type: 'fixed', value: 150000}} as never]}
        price={7500}
      />
    </Provider>,
  );
  screen.getByText(instalment);
  screen.getByText('-$1,500');
});

test('a product without a price shows none, instead of $0.00', () => {
  const discounts = [{rule: {type: 'fixed', value: 5000}} as never];
  render(<MarketplaceProductItem discounts={discounts} price={0} title="Lamp" />);
  expect(document.body.textContent).toBe('-$50Lamp');
});
