import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {hideAppRating, setInboxResponse} from './actions';

test.each([
  [500, ['rating', 'tip']],
  [200, ['tip']],
])(
  'if the request to hide the rating prompt returns %i, these notifications remain: %j',
  async (status, remaining) => {
    jest.useFakeTimers();
    backEnd.open();
    backEnd.responses['app-rating/prompt'] = {status};
    const store = createStore();
    const notifications = ['rating', 'tip'].map(uuid => ({uuid, description: uuid}));
    store.dispatch(setInboxResponse({notifications}));

    store.dispatch(hideAppRating('rating'));
    store.dispatch(hideAppRating('rating'));
    expect(store.getState().inbox.notifications).toHaveLength(2);
    await wait();

    const {inbox} = store.getState();
    expect(inbox.notifications.map(({uuid}) => uuid)).toEqual(remaining);
    expect(inbox.isAwaitingNetworkRequest).toBe(false);
    expect(backEnd.requests).toHaveLength(1);
    expect(readAlert()).toMatch(status === 200 ? /^$/ : 'encountered an error');
    document.body.replaceChildren();
  },
);
