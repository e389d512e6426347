import {requestStoreReview} from '#/platform/storeReview';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {hideAppRatingPromptAction, rateAction} from './actions';

jest.mock('#/platform/storeReview', () => ({requestStoreReview: jest.fn()}));

test.each([
  [200, 1, /^$/],
  [400, 0, /Not now/],
])(
  'the rating dialog opens once for two actions, even if the response has the status %i',
  async (status, refreshes, alert) => {
    jest.useFakeTimers();
    backEnd.open();
    backEnd.responses = {
      'app-rating/prompt': {status, body: {message: 'Not now'}},
      'v2/bootstrap': {body: {}},
    };
    const store = createStore();
    store.dispatch(rateAction());
    store.dispatch(rateAction());
    await jest.advanceTimersByTimeAsync(1);
    expect(backEnd.countRequestsTo('app-rating/prompt')).toBe(1);
    expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(refreshes);
    expect(requestStoreReview).toHaveBeenCalledTimes(1);
    expect(readAlert()).toMatch(alert);
    jest.mocked(requestStoreReview).mockClear();
    jest.useRealTimers();
  },
);

test('the rating prompt can be turned off without opening the rating dialog', async () => {
  backEnd.open();
  backEnd.responses = {'app-rating/prompt': {}, 'v2/bootstrap': {body: {}}};
  createStore().dispatch(hideAppRatingPromptAction());
  await new Promise(resolve => setTimeout(resolve, 0));
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(1);
  expect(requestStoreReview).not.toHaveBeenCalled();
});
