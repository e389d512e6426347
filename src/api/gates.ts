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

/** Creates a gate that opens after responses with this status and with the property `flag` in their body. */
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
 * The gates for responses that block the whole app. A gate explains the problem, so the app shows no alert.
 * If several gates match a response, the first one opens.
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

/**
 * Opens the gate that matches a failed response and returns the error. Returns undefined if no gate matches.
 */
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
