import {waitFor} from '@testing-library/react';
import {hashSync} from 'bcryptjs';
import {setCredentials} from '#/session/auth/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {completedPinEntry} from './actions';

const BOOTSTRAP = 'v2/bootstrap';

// Where the phone has kept no hash, it comes with the payload, which the attempt asks for.
test.each([
  ['2580', {body: {pinHash: hashSync('2580', 4)}}, false, null],
  ['1111', {body: {pinHash: hashSync('2580', 4)}}, true, 'Incorrect PIN, try again'],
  ['2580', {status: 0}, true, 'We’re having trouble connecting you to the app.'],
])(
  'the PIN %s without a stored hash, after the answer %j',
  async (pin, answer, locked, message) => {
    backEnd.open();
    backEnd.answers[BOOTSTRAP] = answer;
    const store = createStore();
    store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
    store.dispatch(completedPinEntry(pin));
    await waitFor(() => {
      const {auth, lockScreen} = store.getState();
      expect([auth.mustVerifyPin, lockScreen.errorMessage]).toEqual([locked, message]);
    });
  },
);
