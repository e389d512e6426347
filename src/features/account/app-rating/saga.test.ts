import {requestStoreReview} from '#/platform/storeReview';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {hideAppRatingPromptAction, rateAction} from './actions';

jest.mock('#/platform/storeReview', () => ({requestStoreReview: jest.fn()}));

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});

test.each([
  [200, 1, /^$/],
  [400, 0, /Not now/],
])(
  'the rating dialog opens once for two actions, even if the response has the status %i',
  async (status, refreshes, alert) => {
    backEnd.responses = {
      'app-rating/prompt': {status, body: {message: 'Not now'}},
      'v2/bootstrap': {body: {}},
    };
    const store = createStore();
    store.dispatch(rateAction());
    store.dispatch(rateAction());
    await wait();
    expect(backEnd.countRequestsTo('app-rating/prompt')).toBe(1);
    expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(refreshes);
    expect(requestStoreReview).toHaveBeenCalledTimes(1);
    expect(readAlert()).toMatch(alert);
    jest.mocked(requestStoreReview).mockClear();
  },
);

test('the rating prompt can be turned off without opening the rating dialog', async () => {
  backEnd.responses = {'app-rating/prompt': {}, 'v2/bootstrap': {body: {}}};
  createStore().dispatch(hideAppRatingPromptAction());
  await wait();
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(1);
  expect(requestStoreReview).not.toHaveBeenCalled();
});
