import {act, screen} from '@testing-library/react';
import type {RefinancingPlan} from '#/api/types/loans';
import {navigate} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {setCreateRefinanceLoanResponse} from './actions';
import {refinancingRoutes} from './routes';

const offer = (amount: string) => {
  backEnd.responses['refinancing-plan/payment-options/'] = {
    body: {originalAmountDisplay: amount, paymentOptions: [{uuid: 'plan'}]},
  };
};

const loanPreview = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []};

test.each(['LoanRefinancingConfimation', 'LoanRefinancingFingerPrint'] as const)(
  'if %s stays open overnight, the app returns to the plans and refetches them',
  async routeName => {
    jest.useFakeTimers();
    backEnd.open();
    offer('$900.00');
    const store = createSignedInStore();
    const toasts: string[] = [];
    const stop = hostToasts(({title}) => toasts.push(title));
    const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
    renderRoutes(store, refinancingRoutes);
    act(() => {
      store.dispatch(setCreateRefinanceLoanResponse({loanPreview} as unknown as RefinancingPlan));
      navigate({routeName});
    });
    await settle();
    screen.getByRole('button', {name: 'Confirm'});

    offer('$950.00');
    jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
    await settle();
    expect(screen.queryByRole('button', {name: 'Confirm'})).toBeNull();
    screen.getByText('$950.00');
    expect(toasts).toEqual([expect.stringMatching(/^A new day has begun/)]);
    stop();
    jest.useRealTimers();
  },
);
