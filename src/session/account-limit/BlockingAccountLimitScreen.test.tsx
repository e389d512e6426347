import {screen} from '@testing-library/react';
import {AccountLimitExceededError} from '#/api/errors';
import {accountLimitExceededError} from '#/api/gateActions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore, createStore} from '#/testing/store';
import {accountLimitRoutes} from './routes';

test.each([
  ['signed-in', createSignedInStore, 1],
  // Only logged-in users can open the screens for the verification.
  ['signed-out', createStore, 0],
])(
  'only signed-in users see the button for verifying their identity: a %s user',
  (_name, create, count) => {
    const store = create();
    const details = {canVerifyIdentity: true, message: 'Llegaste a tu límite'};
    store.dispatch(accountLimitExceededError(new AccountLimitExceededError(undefined, details)));
    renderRoutes(store, accountLimitRoutes, 'BlockingAccountLimit');
    expect(screen.queryAllByRole('button', {name: /verify/i})).toHaveLength(count);
    expect(screen.getByRole('button', {name: 'Support'})).toBeTruthy();
  },
);
