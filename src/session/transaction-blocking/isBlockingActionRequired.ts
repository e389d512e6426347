import type {ApiError} from '#/api/errors';

/** Why the back end refuses a loan, where the app has an answer to it. */
const LoanRejectionReason = {
  TXN_MODEL_BLOCKING_ACTION_REQUIRED: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED',
} as const;

/** Whether the user must enter a code, or wait, before they can get the loan. */
export const isBlockingActionRequired = ({details}: ApiError): boolean =>
  details?.loanRejectionReason === LoanRejectionReason.TXN_MODEL_BLOCKING_ACTION_REQUIRED;
