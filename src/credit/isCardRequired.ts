import type {PaymentOption} from '#/api/types/loanOffer';

/** Whether a debit card makes the first payment of a plan, or all of them. */
export const isCardRequired = (plan: PaymentOption | null): boolean =>
  Boolean(plan?.isUpfrontPaymentRequired || plan?.isAutopayRequired);
