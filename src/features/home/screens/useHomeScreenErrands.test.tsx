import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {getCompleteWebMarketplacePurchase} from '#/features/marketplace/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {updateNavBackFromLocationScreen} from '#/session/handover';
import {createStore} from '#/testing/store';
import {useHomeScreenErrands} from './useHomeScreenErrands';

test('a purchase that was begun on the web goes on once, as soon as the person may go on', () => {
  global.fetch = jest.fn(() => new Promise(() => {})) as never;
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = () => renderHook(() => useHomeScreenErrands(false), {wrapper});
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
