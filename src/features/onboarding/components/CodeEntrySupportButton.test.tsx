import {fireEvent, screen} from '@testing-library/react';
import {act} from 'react';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {
  finishBlockingNetworkRequest,
  isSigningIn,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {CodeEntrySupportButton} from './CodeEntrySupportButton';

const findSms = () => screen.queryByRole<HTMLButtonElement>('button', {name: /SMS/});

test('another code cannot be requested while the typed code is being confirmed', async () => {
  const store = createStore();
  const getComponent = () => CodeEntrySupportButton;
  renderRoutes(store, [{name: 'MobileVerificationEntry', getComponent}, {name: 'PinLogin'}]);
  fireEvent.click(screen.getByRole('button', {name: "Didn't receive a code?"}));
  act(() => void store.dispatch(startBlockingNetworkRequest()));
  expect(findSms()?.disabled).toBe(true);
  act(() => void store.dispatch(finishBlockingNetworkRequest()));
  expect(findSms()?.disabled).toBe(false);
  await act(async () => void navigate({routeName: 'PinLogin'}));
  expect(findSms()).toBeNull();
});

test.each([
  ['a user who signs in recovers their account', true, 'PhoneRecoveryCurpEntry'],
  ['a user who signs up corrects the number', false, 'PhoneAndEmailEntry'],
])('after pressing "Update phone number", %s', async (_, signingIn, opened) => {
  const store = createStore();
  store.dispatch(isSigningIn(signingIn));
  renderRoutes(store, [
    {name: 'PhoneAndEmailEntry'},
    {name: 'MobileVerificationEntry', getComponent: () => CodeEntrySupportButton},
    {name: 'PhoneRecoveryCurpEntry'},
  ]);
  await act(
    async () => void navigate({routeName: 'MobileVerificationEntry', params: {phoneNumber: ''}}),
  );
  fireEvent.click(screen.getByRole('button', {name: "Didn't receive a code?"}));
  await act(async () => void fireEvent.click(screen.getByText('Update phone number')));
  expect(getCurrentScreen()?.name).toBe(opened);
});
