import {emitMarketplaceInteractionEventAction} from '#/core/analytics';
import {analytics} from '#/platform/analytics';
import {cloudServices} from '#/platform/cloudServices';
import {crashReports} from '#/platform/crashReports';
import {fraudSignals} from '#/platform/fraudSignals';
import {
  logOutRequestCompleted,
  setFirebaseProperties,
  setTemporaryUuid,
} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';

test("every service receives the user's uuid once per login", () => {
  const services = {analytics, crashReports, fraudSignals};
  const spies = Object.values(services).map(service => jest.spyOn(service, 'setUserId'));
  const takeUserIds = () => spies.map(spy => spy.mock.calls.splice(0).map(([userId]) => userId));
  const {dispatch} = createStore();
  const receiveUser = (uuid: string) => dispatch(gotBootstrapResponse({user: {uuid}}));

  dispatch(setTemporaryUuid('visitor'));
  dispatch(setFirebaseProperties());
  expect(takeUserIds()).toEqual([['visitor'], ['visitor'], []]);

  receiveUser('ana');
  receiveUser('ana');
  expect(takeUserIds()).toEqual([['ana'], ['ana'], ['ana']]);

  // After the logout, the start screen identifies an anonymous user, so Ana has to be identified again.
  dispatch(logOutRequestCompleted());
  dispatch(setFirebaseProperties());
  takeUserIds();
  receiveUser('ana');
  expect(takeUserIds()).toEqual([['ana'], ['ana'], ['ana']]);

  dispatch(logOutRequestCompleted());
  receiveUser('luis');
  expect(takeUserIds()).toEqual([['luis'], ['luis'], ['luis']]);
});

test('the event for a product view contains at most the last 25 products shown', async () => {
  const send = jest.spyOn(cloudServices, 'sendPersonalisationEvent');
  const record = jest.spyOn(cloudServices, 'recordStreamEntry');
  const {dispatch} = createStore();
  const shown = Array.from({length: 30}, (_, index) => `product ${index}`);
  const view = {eventType: 'View', userId: 'ana', itemId: 'sofa'} as const;

  dispatch(emitMarketplaceInteractionEventAction({...view, impressions: shown}));
  dispatch(emitMarketplaceInteractionEventAction(view));
  await new Promise(process.nextTick);

  expect(send.mock.calls[0]?.[0].event.impression).toEqual(shown.slice(5));
  expect(send.mock.calls[1]?.[0].event).not.toHaveProperty('impression');
  expect(record.mock.calls[1]?.[0].data.params).toMatchObject({itemId: 'sofa', impressions: []});
});
