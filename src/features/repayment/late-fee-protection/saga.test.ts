import {navigationRef} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {getLateFeeProtectionDetails, optInLateFeeProtection} from './actions';

const DETAILS = 'v2/app/late-fee-protection';
const details = (isEnabled: boolean) => ({
  body: {isEnabled, lateFeesAvoidedContainer: {}, optOutAlert: {}},
});
const card = {uuid: 'card', brand: 'Visa', lastFourDigits: '4242'};
const settle = () => new Promise(resolve => setTimeout(resolve, 0));

test('what was known before the card was chosen is not shown when it can not be fetched anew', async () => {
  backEnd.open();
  backEnd.answers = {[DETAILS]: details(false), 'late-fee-protection/opt-in': {}};
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: 'cards', name: 'cards'});
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
  const store = createSignedInStore();
  store.dispatch(getLateFeeProtectionDetails());
  await settle();
  expect(store.getState().lateFeeProtection.payload?.isEnabled).toBe(false);

  backEnd.answers[DETAILS] = {status: 400, body: {message: 'Hoy no'}};
  store.dispatch(optInLateFeeProtection(card));
  await settle();
  await settle();
  expect(store.getState().lateFeeProtection).toMatchObject({
    isLoading: false,
    payload: null,
    errorMessage: 'Hoy no',
  });
  expect(navigate.mock.calls[0]?.[0 as never]).toBe('LateFeeProtection');
});
