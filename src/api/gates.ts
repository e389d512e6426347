import type {Action} from '@reduxjs/toolkit';
import {
  AccountLimitExceededError,
  type ApiError,
  type ErrorDetails,
  ForceUpgradeError,
  FraudError,
} from '#/api/errors';
import {accountLimitExceededError, forceUpgrade, fraud} from '#/api/gateActions';
import type {ApiResponse} from '#/api/response';
import {storeReference} from '#/core/storeReference';

/** Creates a gate for the refusals with this status, and with this flag in their body. */
const createGate = <Refusal extends ApiError>(
  status: number,
  flag: string,
  refusal: new (response: ApiResponse, details: ErrorDetails) => Refusal,
  createAction: (refusal: Refusal) => Action,
) => ({
  refusal,
  matches: (response: ApiResponse, details: ErrorDetails) =>
    response.status === status && Boolean(details[flag]),
  open(response: ApiResponse, details: ErrorDetails): ApiError {
    const error = new refusal(response, details);
    storeReference.dispatch(createAction(error));
    return error;
  },
});

/**
 * Refusals that block the whole app. Each has a gate, a full screen that explains it, so no other error
 * message is shown. The first match wins.
 */
const gates = {
  FORCE_UPGRADE: createGate(400, 'shouldForceUpgrade', ForceUpgradeError, forceUpgrade),
  ACCOUNT_LIMIT: createGate(
    400,
    'exceededLimit',
    AccountLimitExceededError,
    accountLimitExceededError,
  ),
  SUPPORT: createGate(403, 'fraud', FraudError, fraud),
};

export type BackEndGate = keyof typeof gates;

export const backEndGates = Object.keys(gates) as BackEndGate[];

/** Opens the gate for a refusal and returns its error. Returns undefined if there is no gate for it. */
export function openGate(response: ApiResponse, details?: ErrorDetails): ApiError | undefined {
  return (
    details &&
    Object.values(gates)
      .find(({matches}) => matches(response, details))
      ?.open(response, details)
  );
}

export const hasGateScreen = (error: ApiError): boolean =>
  Object.values(gates).some(({refusal}) => error instanceof refusal);
