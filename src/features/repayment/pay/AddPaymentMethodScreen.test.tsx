import {act, fireEvent, screen} from '@testing-library/react';
import {navigate, navigateBack} from '#/core/navigation';
import {cardPayments, type PaymentMethodResult} from '#/platform/cardPayments';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {AddPaymentMethodScreen} from './AddPaymentMethodScreen';

test('a card is not saved if the user leaves the form before the payment service responds', async () => {
  let respond: (result: PaymentMethodResult) => void = () => {};
  jest.spyOn(cardPayments, 'createPaymentMethod').mockImplementation(
    () =>
      new Promise(resolve => {
        respond = resolve;
      }),
  );
  backEnd.open();
  renderRoutes(createSignedInStore(), [
    {name: 'MakePaymentSingleOption'},
    {name: 'AddPaymentMethod', getComponent: () => AddPaymentMethodScreen},
  ]);
  async function submitCard(beforeResponse = () => {}) {
    act(() => navigate({routeName: 'AddPaymentMethod'}));
    const {contentWindow: source} = screen.getByTitle<HTMLIFrameElement>('Add debit card');
    fireEvent(window, new MessageEvent('message', {source, data: {isComplete: true}}));
    fireEvent.click(screen.getByRole('button', {name: 'Add debit card'}));
    act(beforeResponse);
    await act(async () => respond({paymentMethod: {id: 'card'}}));
    return backEnd.countRequestsTo('v2/cards');
  }
  expect(await submitCard(navigateBack)).toBe(0);
  expect(await submitCard()).toBe(1);
});
