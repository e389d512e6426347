import {createAction} from '@reduxjs/toolkit';
import type {AccountLimitExceededError, ForceUpgradeError, FraudError} from '#/api/errors';

// The REST client dispatches these actions if the back end ends the session or blocks the whole app.

/** Dispatched if the back end has rejected the access token. The payload is the message for the user. */
export const unauthenticated = createAction<string>('apiErrors/UNAUTHENTICATED');
export const forceUpgrade = createAction<ForceUpgradeError>('apiErrors/FORCE_UPGRADE');
export const fraud = createAction<FraudError>('apiErrors/FRAUD');
export const accountLimitExceededError = createAction<AccountLimitExceededError>(
  'accountLimit/LIMIT_EXCEEDED_ERROR',
);
