import {createAction} from '@reduxjs/toolkit';
import type {AccountLimitExceededError, ForceUpgradeError, FraudError} from '#/api/errors';

/** What the client announces when the back end stops the app as a whole. */
export const unauthenticated = createAction('apiErrors/UNAUTHENTICATED');
export const forceUpgrade = createAction<ForceUpgradeError>('apiErrors/FORCE_UPGRADE');
export const fraud = createAction<FraudError>('apiErrors/FRAUD');
export const accountLimitExceededError = createAction<AccountLimitExceededError>(
  'accountLimit/LIMIT_EXCEEDED_ERROR',
);
