import {fireEvent, screen} from '@testing-library/react';
import {act} from 'react';
import {navigate} from '#/core/navigation';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {CodeEntrySupportButton} from './CodeEntrySupportButton';

const findSms = () => screen.queryByRole<HTMLButtonElement>('button', {name: /SMS/});

test('no other code is asked for while one is being confirmed, or from the next screen', async () => {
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
