import {logOutRequestCompleted} from '#/session/auth/actions';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getSearchAfterPause, resetSearchResult} from './actions';

/** The searches that reached the back end, each with a function that sends its response. */
let requests: {text: string; respond: (status?: number) => void}[];
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  global.fetch = jest.fn((_url, {body}) => {
    const text = JSON.parse(body).searchString;
    const result = [{type: 'Merchant', name: text, productGroupUuid: text, tags: ['Ropa', 'Moda']}];
    return new Promise(resolve =>
      requests.push({
        text,
        respond: (status = 200) =>
          resolve({
            status,
            ok: status === 200,
            headers: {get: () => 'application/json'},
            text: async () => JSON.stringify(status === 200 ? {result} : {message: 'Ahora no'}),
          }),
      }),
    );
  }) as never;
  store = createStore();
});

afterEach(() => {
  store.dispatch(logOutRequestCompleted());
  jest.useRealTimers();
});

const type = (searchString: string) =>
  store.dispatch(getSearchAfterPause({searchString, searchTypes: ['ALL'], pageNumber: 0}));
const getResultTitles = () => store.getState().search.result.map(({title}) => title);

test('only the search results for the latest text are shown', async () => {
  type('m');
  await wait(400);
  type('mo');
  await wait(499);
  expect(requests).toHaveLength(0);
  await wait(1);
  expect(requests.map(({text}) => text)).toEqual(['mo']);

  type('moda');
  requests[0]?.respond();
  await wait(500);
  expect(getResultTitles()).toEqual([]);
  expect(store.getState().search.isLoading).toBe(true);
  requests[1]?.respond();
  await wait(0);
  expect(store.getState().search).toMatchObject({
    isLoading: false,
    result: [{title: 'moda', subtitle: 'Ropa, Moda', isMarketplace: false}],
  });

  // The results for the previous text disappear, so that the user doesn't mistake them for the new ones.
  type('modas');
  expect(getResultTitles()).toEqual([]);
  await wait(500);
  requests[2]?.respond(400);
  await wait(0);
  expect(store.getState().search).toMatchObject({isLoading: false, errorMessage: 'Ahora no'});

  type('tenis');
  await wait(500);
  store.dispatch(resetSearchResult());
  requests[3]?.respond();
  await wait(0);
  expect(store.getState().search).toMatchObject({isLoading: false, result: [], errorMessage: ''});
});
