import {createStore} from '#/testing/store';
import {hideAppRating, setInboxResponse} from './actions';

test.each([
  [500, ['rating', 'tip']],
  [200, ['tip']],
])('a request to hide the question for a rating, answered with %i', async (status, left) => {
  const request = jest.fn(async () => ({
    status,
    ok: status === 200,
    headers: {get: () => 'application/json'},
    text: async () => '{"message": "Not now"}',
  }));
  global.fetch = request as never;
  const store = createStore();
  const notifications = ['rating', 'tip'].map(uuid => ({uuid, description: uuid}));
  store.dispatch(setInboxResponse({notifications}));

  store.dispatch(hideAppRating('rating'));
  store.dispatch(hideAppRating('rating'));
  expect(store.getState().inbox.notifications).toHaveLength(2);
  await new Promise(resolve => setTimeout(resolve));

  const {inbox} = store.getState();
  expect(inbox.notifications.map(({uuid}) => uuid)).toEqual(left);
  expect(inbox).toMatchObject({hidingUuid: null, isAwaitingNetworkRequest: false});
  expect(request).toHaveBeenCalledTimes(1);
  expect(document.querySelectorAll('dialog')).toHaveLength(status === 200 ? 0 : 1);
  document.body.replaceChildren();
});
