import {screen} from '@testing-library/react';
import {AccountLimitExceededError} from '#/api/errors';
import {accountLimitExceededError} from '#/api/gateActions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore, createStore} from '#/testing/store';
import {accountLimitRoutes} from './routes';

test.each([
  ['who is signed in', createSignedInStore, 1],
  // The check is a part of the signed-in side: it would lead nowhere.
  ['nobody else', createStore, 0],
])('offers a check of their identity to %s', (_who, create, count) => {
  const store = create();
  const details = {canVerifyIdentity: true, message: 'Llegaste a tu límite'};
  store.dispatch(accountLimitExceededError(new AccountLimitExceededError(undefined, details)));
  renderRoutes(store, accountLimitRoutes, 'BlockingAccountLimit');
  expect(screen.queryAllByRole('button', {name: /verify/i})).toHaveLength(count);
  expect(screen.getByRole('button', {name: 'Support'})).toBeTruthy();
});
