import {fireEvent, screen} from '@testing-library/react';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getUseEverywhereDetails} from '../actions';
import {cardSettingsRoutes} from './routes';

const DETAILS = 'user/use-everywhere/details';
const UNLOCK = 'use-everywhere/card/plastic/unlock';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => {
  jest.useRealTimers();
  document.body.replaceChildren();
});

/** Sets the physical card that the back end returns. */
function setCard({isLocked}: {isLocked: boolean}) {
  const physicalCard = {key: 'plastic', cardNumber: {value: '5200 1111'}, isLocked};
  backEnd.responses[DETAILS] = {body: {physicalCard, balance: {}}};
}

test('a failed unlock keeps the card locked, and can be retried', async () => {
  setCard({isLocked: true});
  const store = createSignedInStore();
  store.dispatch(getUseEverywhereDetails());
  await wait(500);
  renderRoutes(store, cardSettingsRoutes, 'UseEverywhereCardDetails');
  await wait(500);
  backEnd.responses[UNLOCK] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('switch'));
  await wait(500);
  expect(readAlert()).not.toBe('');
  screen.getByText('Your card is frozen');

  backEnd.responses[UNLOCK] = {};
  setCard({isLocked: false});
  fireEvent.click(screen.getByRole('switch'));
  await wait(500);
  screen.getByText('Your card is active');
});
