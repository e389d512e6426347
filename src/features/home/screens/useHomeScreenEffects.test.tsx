import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {getCompleteWebMarketplacePurchase} from '#/features/marketplace/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {updateNavBackFromLocationScreen} from '#/session/featureActions';
import {createStore} from '#/testing/store';
import {useHomeScreenEffects} from './useHomeScreenEffects';

beforeEach(() => {
  global.fetch = jest.fn(() => new Promise(() => {})) as never;
});

test('a purchase that was begun on the web continues in the app after the location screen', () => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = () => renderHook(() => useHomeScreenEffects(false), {wrapper});
  const bootstrap = (productHandle: string) =>
    act(() => {
      store.dispatch(
        gotBootstrapResponse({postMarketplaceSignupPath: {navigateTo: {productHandle}}}),
      );
    });
  const purchases = () =>
    dispatch.mock.calls.flatMap(([action]) =>
      getCompleteWebMarketplacePurchase.match(action) ? action.payload.productHandle : [],
    );

  const {unmount} = open();
  bootstrap('lamp');
  expect(purchases()).toEqual([]);
  act(() => {
    store.dispatch(updateNavBackFromLocationScreen(true));
  });
  bootstrap('lamp');
  unmount();
  open();
  expect(purchases()).toEqual(['lamp']);
  bootstrap('chair');
  expect(purchases()).toEqual(['lamp', 'chair']);
});
