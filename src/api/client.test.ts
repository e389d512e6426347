import {store} from '#/app/store';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {navigationRef} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {logOutRequestCompleted, setCredentials, setTemporaryUuid} from '#/session/auth/actions';
import {readAlert} from '#/testing/alert';
import {wait} from '#/testing/wait';
import {SessionEnded, TavuApiClient} from './client';
import * as errors from './errors';
import {doTavuApiRequest, handleApiError} from './requests';

const fetchMock = jest.fn();
const dispatched: string[] = [];
const events: AnalyticsEvent[] = [];

beforeAll(() => {
  global.fetch = fetchMock;
  storeReference.set({
    getState: store.getState,
    dispatch(action) {
      dispatched.push(action.type);
      if (emitAnalyticEventAction.match(action)) {
        events.push(action.payload);
      }
      return store.dispatch(action);
    },
  });
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
});

beforeEach(() => {
  fetchMock.mockReset();
  dispatched.length = 0;
  events.length = 0;
});

function respondWith(status: number, body?: unknown, contentType = 'application/json') {
  const text = body === undefined ? '' : typeof body === 'string' ? body : JSON.stringify(body);
  fetchMock.mockResolvedValue({
    status,
    ok: status >= 200 && status < 300,
    headers: {get: () => contentType},
    text: async () => text,
  });
}

const request = () =>
  TavuApiClient.get<{name: string}>('http://back.end/x', undefined, 'PIN_REQUEST');

const upgrade = {
  shouldForceUpgrade: true,
  exceededLimit: true,
  forceUpgradeContent: {cta: 'Update', message: 'There is a new Tavu', updateUri: 'https://a.b'},
};

// Each row has the status and body of a response, the resulting error, and the action that opens a gate.
test.each<[number, unknown, new (...values: never[]) => Error, string | null]>([
  [0, undefined, errors.NoResponseError, null],
  [400, upgrade, errors.ForceUpgradeError, 'apiErrors/FORCE_UPGRADE'],
  [
    400,
    {exceededLimit: true},
    errors.AccountLimitExceededError,
    'accountLimit/LIMIT_EXCEEDED_ERROR',
  ],
  [400, {shouldForceUpgrade: false, exceededLimit: 0}, errors.BadInputError, null],
  [400, undefined, errors.BadInputError, null],
  [401, {message: 'No'}, errors.UnauthenticatedError, 'apiErrors/UNAUTHENTICATED'],
  [403, {signupBlocked: true, fraud: true}, errors.FraudError, 'apiErrors/FRAUD'],
  [403, {signupBlocked: true, blockReason: 'X'}, errors.SignupBlockedError, null],
  [403, {loanRejectionReason: 'X'}, errors.LoanRejectionError, null],
  [403, {identityStatus: 'X'}, errors.IdentityNotVerified, null],
  [403, {secondLoanIntervention: true}, errors.AccountInterventionError, null],
  [403, {blockReason: 'X'}, errors.BlockedAccountError, null],
  [403, {recoveryAttempts: 3}, errors.TooManyAccountRecoveryIDVAttemptsError, null],
  [403, {isAccountRecoveryIDVProcessing: true}, errors.AccountRecoveryIDVProcessingError, null],
  [403, {recoveryAttempts: 0}, errors.AccountLocked, null],
  [403, undefined, errors.GenericError, null],
  [403, 'null', errors.GenericError, null],
  [409, {}, errors.CurpExistsError, null],
  [500, {message: 'Stack trace'}, errors.InternalServerError, null],
  [404, {}, errors.GenericError, null],
  [503, undefined, errors.UnavailableError, null],
])(
  'a response with the status %i and the body %j throws %p and dispatches the gate action %j',
  async (status, body, error, gate) => {
    respondWith(status, body);
    await expect(doTavuApiRequest(request)).rejects.toBeInstanceOf(error);
    expect(dispatched.filter(type => type !== emitAnalyticEventAction.type)).toEqual(
      gate ? [gate] : [],
    );
    expect(events).toEqual([
      {
        name: 'PIN_REQUEST',
        params: {status: status ? String(status) : '', message: expect.any(String)},
      },
    ]);
  },
);

const HTML_PAGE = '<html>Try again later</html>';

test.each([
  [400, {message: 'No'}, false],
  [404, undefined, false],
  [400, 'No', false],
  [400, HTML_PAGE, true],
  [429, HTML_PAGE, true],
  [500, {message: 'No'}, true],
  [502, HTML_PAGE, true],
  [503, {message: 'No'}, true],
  [504, undefined, true],
  [520, 'error code: 520', true],
])(
  'after a response with the status %i and the body %j, isOutcomeUnknown returns %j',
  async (...response) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const [status, body, isOutcomeUnknown] = response;
    respondWith(status, body);
    const error = await doTavuApiRequest(request).catch(error => error);
    expect(errors.isOutcomeUnknown(error)).toBe(isOutcomeUnknown);
    warn.mockRestore();
  },
);

test('the headers of a request identify the device and the user', async () => {
  const sentHeaders = () => fetchMock.mock.lastCall[1].headers;
  respondWith(200, {});
  await request();
  expect(sentHeaders()).toMatchObject({
    Accept: 'application/json',
    'Cache-Control': 'no-store',
    'x-device-platform': 'web',
  });
  expect(sentHeaders()).not.toHaveProperty('Authorization');
  expect(sentHeaders()).not.toHaveProperty('Content-Type');

  store.dispatch(setCredentials({accessToken: 'of Ana', authAction: 'API'}));
  store.dispatch(setTemporaryUuid('phone of Ana'));
  await TavuApiClient.post('http://back.end/x');
  expect(sentHeaders()).toMatchObject({
    Authorization: 'Bearer of Ana',
    'Content-Type': 'application/json; charset=utf-8',
    'user-uuid': 'phone of Ana',
  });
  store.dispatch(logOutRequestCompleted());
});

test('an error that opens a gate is returned instead of thrown', async () => {
  respondWith(403, {fraud: true});
  await expect(request()).resolves.toMatchObject({ok: false, status: 403});
});

test('an error that opens a gate shows no alert', () => {
  handleApiError(new errors.FraudError());
  expect(readAlert()).toBe('');
  handleApiError(new errors.NoResponseError());
  expect(readAlert()).toMatch('having trouble connecting');
});

test('a response that forces an upgrade but lacks the texts opens no gate', async () => {
  respondWith(400, {shouldForceUpgrade: true});
  await expect(request()).rejects.toThrow('Force upgrade content must be set');
  expect(dispatched).toEqual([emitAnalyticEventAction.type]);
});

test('the log of a failed request contains neither its URL nor the body of the response', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  respondWith(502, '<html>card 4242</html>', 'text/html');
  await expect(request()).rejects.toBeInstanceOf(errors.UnavailableError);
  expect(warn.mock.calls.flat().join()).toBe(
    'Error response body is invalid JSON: PIN_REQUEST 502',
  );
  warn.mockRestore();
});

test('a response is parsed only if its content type is exactly "application/json"', async () => {
  respondWith(200, {name: 'Ana'});
  await expect(doTavuApiRequest(request)).resolves.toEqual({name: 'Ana'});
  respondWith(200, {name: 'Ana'}, 'application/json; charset=utf-8');
  await expect(doTavuApiRequest(request)).resolves.toBeUndefined();
});

test('a web page instead of JSON causes the same error as a missing response', async () => {
  respondWith(200, '<html>Welcome to our network</html>', 'text/html; charset=utf-8');
  await expect(request()).rejects.toBeInstanceOf(errors.NoResponseError);
  respondWith(200, '', 'text/html; charset=utf-8');
  await expect(request()).resolves.toMatchObject({ok: true});
});

const untilAborted = ({signal}: RequestInit) =>
  new Promise(resolve => signal?.addEventListener('abort', resolve));

// On Android, reading the text of an aborted request doesn't fail, but returns only a part of the text.
test.each<[string, (url: string, init: RequestInit) => Promise<unknown>]>([
  ['never arrives', (_url, init) => untilAborted(init).then(() => Promise.reject())],
  [
    'is incomplete',
    async (_url, init) => ({
      status: 200,
      ok: true,
      headers: {get: () => 'application/json'},
      text: () => untilAborted(init).then(() => '{"na'),
    }),
  ],
])('a request whose response %s fails after a minute', async (_, respond) => {
  jest.useFakeTimers();
  fetchMock.mockImplementation(respond);
  const outcome = expect(request()).rejects.toBeInstanceOf(errors.NoResponseError);
  await wait(60_000);
  await outcome;
  expect(events).toEqual([
    {name: 'PIN_REQUEST', params: {status: '', message: 'Network request failed'}},
  ]);
  jest.useRealTimers();
});

test.each([200, 401, 400])(
  'a response with the status %i is ignored after the logout',
  async status => {
    store.dispatch(setCredentials({accessToken: 'of Ana', authAction: 'API'}));
    respondWith(status, upgrade);
    const outcome = expect(request()).rejects.toBeInstanceOf(SessionEnded);
    store.dispatch(logOutRequestCompleted());
    store.dispatch(setCredentials({accessToken: 'of Mateo', authAction: 'API'}));
    await outcome;
    expect(dispatched).toEqual([]);
    expect(store.getState().auth.accessToken).toBe('of Mateo');
    store.dispatch(logOutRequestCompleted());
  },
);

test('a 401 does not end the session if the access token was replaced meanwhile', async () => {
  store.dispatch(setCredentials({accessToken: 'old', authAction: 'API'}));
  respondWith(401, {message: 'No'});
  const outcome = expect(request()).rejects.toBeInstanceOf(errors.UnauthenticatedError);
  store.dispatch(setCredentials({accessToken: 'new', authAction: 'API'}));
  await outcome;
  expect(dispatched).not.toContain('apiErrors/UNAUTHENTICATED');
  store.dispatch(logOutRequestCompleted());
});
