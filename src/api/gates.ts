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

/** A refusal is told by its status and by a flag in its body. */
const gate = <Refusal extends ApiError>(
  status: number,
  flag: string,
  refusal: new (response: ApiResponse, details: ErrorDetails) => Refusal,
  announce: (refusal: Refusal) => Action,
) => ({
  refusal,
  isRaisedBy: (response: ApiResponse, details: ErrorDetails) =>
    response.status === status && Boolean(details[flag]),
  raise(response: ApiResponse, details: ErrorDetails): ApiError {
    const error = new refusal(response, details);
    storeReference.dispatch(announce(error));
    return error;
  },
});

/**
 * The refusals by which the back end stops the app as a whole. Each has a screen that takes the place
 * of all others and tells why, so nothing else tells it. One comes before those that stand after it.
 */
const gates = {
  FORCE_UPGRADE: gate(400, 'shouldForceUpgrade', ForceUpgradeError, forceUpgrade),
  ACCOUNT_LIMIT: gate(400, 'exceededLimit', AccountLimitExceededError, accountLimitExceededError),
  SUPPORT: gate(403, 'fraud', FraudError, fraud),
};

export type BackEndGate = keyof typeof gates;

export const backEndGates = Object.keys(gates) as BackEndGate[];

/** Raises the gate that a refusal asks for, if it asks for one, and gives the error that tells why. */
export function raiseGate(response: ApiResponse, details?: ErrorDetails): ApiError | undefined {
  return (
    details &&
    Object.values(gates)
      .find(({isRaisedBy}) => isRaisedBy(response, details))
      ?.raise(response, details)
  );
}

export const hasGateScreen = (error: ApiError): boolean =>
  Object.values(gates).some(({refusal}) => error instanceof refusal);
