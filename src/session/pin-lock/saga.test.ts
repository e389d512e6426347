import {waitFor} from '@testing-library/react';
import {hashSync} from 'bcryptjs';
import {setCredentials} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {completedPinEntry} from './actions';

const BOOTSTRAP_PATH = 'v2/bootstrap';

// No PIN hash is stored, so the app fetches it with the bootstrap payload.
test.each([
  ['2580', {body: {pinHash: hashSync('2580', 4)}}, false, null],
  ['1111', {body: {pinHash: hashSync('2580', 4)}}, true, 'Incorrect PIN, try again'],
  ['2580', {body: {}}, true, 'Oops! Something went wrong. Please try again in a few seconds.'],
  ['2580', {status: 0}, true, 'We’re having trouble connecting you to the app.'],
])(
  'if no PIN hash is stored, the PIN %s is compared with the bootstrap response %j',
  async (pin, response, locked, message) => {
    backEnd.open();
    backEnd.responses[BOOTSTRAP_PATH] = response;
    const store = createStore();
    store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
    store.dispatch(completedPinEntry(pin));
    await waitFor(() => {
      const {auth, lockScreen} = store.getState();
      expect([auth.mustVerifyPin, lockScreen.errorMessage]).toEqual([locked, message]);
    });
  },
);
