import {act} from '@testing-library/react';
import type {LoanApplicationState} from '#/api/types/session';
import {navigateBack, navigateByName} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {getCompleteWebMarketplacePurchase} from '#/features/marketplace/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {updateNavBackFromLocationScreen} from '#/session/handover';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {useHomeScreenErrands} from './useHomeScreenErrands';

beforeEach(() => {
  global.fetch = jest.fn(() => new Promise(() => {})) as never;
});

function Home() {
  useHomeScreenErrands(false);
  return null;
}

const openHome = (store: ReturnType<typeof createStore>) =>
  renderRoutes(store, [{name: 'Home', getComponent: () => Home}, {name: 'BillPayment'}]);

test('whoever waits for their credit hears that it is approved, and nobody else', () => {
  const showToast = jest.fn();
  hostToasts(showToast);
  const open = () => {
    const store = createStore();
    openHome(store);
    return (state: LoanApplicationState) =>
      act(() => {
        store.dispatch(gotBootstrapResponse({applicationState: {state}}));
      });
  };
  open()('APPROVED');
  const bootstrap = open();
  bootstrap('CREDIT_CHECK_ACCEPTED');
  expect(showToast).not.toHaveBeenCalled();
  bootstrap('APPROVED');
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a purchase that was begun on the web goes on once, as soon as the person may go on', () => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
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

  const {unmount} = openHome(store);
  bootstrap('lamp');
  expect(purchases()).toEqual([]);
  act(() => {
    store.dispatch(updateNavBackFromLocationScreen(true));
  });
  bootstrap('lamp');
  unmount();
  openHome(store);
  expect(purchases()).toEqual(['lamp']);

  // Whoever pays a bill meanwhile isn't taken away from it.
  act(() => void navigateByName('BillPayment'));
  bootstrap('chair');
  expect(purchases()).toEqual(['lamp']);
  act(() => void navigateBack());
  expect(purchases()).toEqual(['lamp', 'chair']);
});
