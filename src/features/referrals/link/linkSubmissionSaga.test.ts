import {setCredentials, setTemporaryUuid} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {createReferralLink, maybeUpdateReferralLink} from '../actions';

const LINK = 'referrals/create-referral-link-submission';
const DETAILS = 'referrals/maybe-update-referral-link-submission';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

test("a friend's link is sent again after a forced upgrade", async () => {
  const {dispatch} = createStore();
  dispatch(setTemporaryUuid('installation'));
  backEnd.responses[LINK] = {
    status: 400,
    body: {shouldForceUpgrade: true, forceUpgradeContent: {}},
  };
  dispatch(createReferralLink({referrerUuid: 'eva'}));
  await wait();
  backEnd.responses[LINK] = {};
  await wait(60_000);
  expect(backEnd.countRequestsTo(LINK)).toBe(2);
});

test("friends' links reach the back end after a restart and a lost response, and before the user's details", async () => {
  const getPaths = () => backEnd.requests.map(({path}) => path);
  for (const referrerUuid of ['eva', 'luis']) {
    createStore().dispatch(createReferralLink({referrerUuid}));
    await wait();
  }
  // Without an id, the back end wouldn't know who has opened the link.
  expect(getPaths()).toEqual([]);

  // A rejected request isn't retried.
  backEnd.responses = {[LINK]: {status: 503}, [DETAILS]: {status: 400, body: {}}};
  const {dispatch} = createStore();
  dispatch(setTemporaryUuid('installation'));
  const phoneNumber = {number: '+525512345678', countryIso2: 'MX'} as const;
  dispatch(maybeUpdateReferralLink({name: 'Ana', phoneNumber}));
  await wait();
  expect(getPaths()).toEqual([LINK, LINK]);

  backEnd.responses[LINK] = {};
  await wait(60_000);
  expect(getPaths()).toEqual([LINK, LINK, LINK, LINK, DETAILS]);
  const sent = backEnd.requests.slice(2, 4).map(({body}) => body);
  expect(sent).toEqual(expect.arrayContaining([{referrerUuid: 'eva'}, {referrerUuid: 'luis'}]));
});

test("if the sign-up has expired, a friend's link is sent again with the next token", async () => {
  const {dispatch} = createStore();
  dispatch(setCredentials({accessToken: 'old', authAction: 'SIGNUP'}));
  backEnd.responses[LINK] = {status: 401};
  dispatch(createReferralLink({referrerUuid: 'eva'}));
  await wait(10 * 60_000);

  backEnd.responses[LINK] = {};
  dispatch(setCredentials({accessToken: 'new', authAction: 'API'}));
  await wait();
  expect(backEnd.countRequestsTo(LINK)).toBe(2);
});
