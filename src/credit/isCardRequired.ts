import type {PaymentOption} from '#/api/types/loanOffer';
import {translate} from '#/localisation/i18n';

type CardNeeds = Pick<PaymentOption, 'isAutopayRequired' | 'isUpfrontPaymentRequired'>;

/** Whether the first payment of a plan, or all of them, are charged to a debit card. */
export const isCardRequired = (plan: CardNeeds | null): boolean =>
  Boolean(plan?.isUpfrontPaymentRequired || plan?.isAutopayRequired);

/** Explains which payments of a plan are charged to the card. */
export const explainCard = (plan: CardNeeds | null): string =>
  translate(
    plan?.isAutopayRequired && !plan.isUpfrontPaymentRequired
      ? 'ott_select_payment_method_autopay'
      : 'ott_select_payment_method_subtitle',
  );
