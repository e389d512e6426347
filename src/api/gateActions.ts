import {createAction} from '@reduxjs/toolkit';
import type {AccountLimitExceededError, ForceUpgradeError, FraudError} from '#/api/errors';

// What the client announces when the back end ends the session, or stops the app as a whole.

/** The token was refused, with this to tell the person. */
export const unauthenticated = createAction<string>('apiErrors/UNAUTHENTICATED');
export const forceUpgrade = createAction<ForceUpgradeError>('apiErrors/FORCE_UPGRADE');
export const fraud = createAction<FraudError>('apiErrors/FRAUD');
export const accountLimitExceededError = createAction<AccountLimitExceededError>(
  'accountLimit/LIMIT_EXCEEDED_ERROR',
);
