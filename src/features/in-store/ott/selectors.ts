import {createSelector} from '@reduxjs/toolkit';
import type {VirtualCard} from '#/api/types/inStore';
import type {PaymentOption} from '#/api/types/loanOffer';
import {toDollars} from '#/components/virtual-card/toDollars';
import type {RootState} from '#/core/state';
import type {SignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {canAddCards} from '#/platform/wallet';
import {isExperimentOn} from '#/session/experiments';
import type {OttState} from './reducer';

export const getOtt = ({ott}: RootState) => ott;

/** The user's total remaining credit, formatted for display. */
export const getAvailableCredit = ({bootstrap}: RootState) =>
  bootstrap.payload?.creditBalance?.total?.available.displayValue;

/** The merchant that was opened last. */
export const getDirectIntegration = ({directIntegration}: RootState) => directIntegration;

export const getMerchantName = ({directIntegration}: RootState) => directIntegration.name;

/** The merchant's name for titles and messages, or a general name if it is unknown. */
export const getShownMerchantName = (state: RootState) => getMerchantName(state) || 'Tavu Merchant';

/** The title of the purchase's screens, such as "Shop x Tavu". */
export const getFlowTitle = (state: RootState) => `${getShownMerchantName(state)} x Tavu`;

/** The chosen plan. Undefined if it isn't among the plans for the current amount. */
export const getChosenPlan = ({ott}: RootState): PaymentOption | undefined =>
  ott.paymentOptions.find(({uuid}) => uuid === ott.selectedPaymentOption?.uuid);

/** Finds the latest signed purchase at the open merchant that has no card yet. */
export const getPurchaseWithoutCard = ({
  ott,
  signedPurchases,
}: RootState): SignedPurchase | undefined =>
  signedPurchases.findLast(({merchantUuid}) => merchantUuid === ott.merchantUuid);

/** Whether the user has signed the offered loan. Its card may still be missing. */
export const getIsLoanSigned = ({ott, signedPurchases}: RootState): boolean =>
  ott.loanInfo !== undefined &&
  [ott.cardPurchase, ...signedPurchases].some(
    purchase => purchase?.loanUuid === ott.loanInfo?.loanUuid,
  );

const getListedRefunds = ({bootstrap}: RootState) =>
  bootstrap.payload?.unassignedRefundsWarning?.unassignedRefundContainers;

/** Refunds that the user still has to assign to a purchase. */
export const getUnassignedRefunds = createSelector(
  getListedRefunds,
  ({ott}: RootState) => ott.assignedRefunds,
  (listed = [], assigned) => listed.filter(({key}) => !assigned.includes(key)),
);

/**
 * Finds the card of the latest purchase in the merchant's physical shops. Prefers a newly created card until
 * the list of loans, which will contain it, has been refetched.
 */
export function findShopCard({
  areInStoreLoansCurrent,
  existingCardAmount,
  inStoreLoans,
  virtualCard,
}: OttState): {card: VirtualCard; amount: string} | undefined {
  if (virtualCard && !areInStoreLoansCurrent) {
    return {card: virtualCard, amount: toDollars(existingCardAmount)};
  }
  const loan = inStoreLoans.at(-1)?.overview;
  const card = loan?.virtualCardDetails;
  return card ? {card, amount: loan.amount.value.displayValue} : undefined;
}

/** Whether the merchant has an app of its own. */
export const getHasOwnApp = ({directIntegration, ott: {merchantDetails}}: RootState): boolean =>
  Boolean(
    merchantDetails?.appOnly || merchantDetails?.deepLinkUrl || directIntegration.deepLinkUrl,
  );

/** Whether the user pays in the merchant's own app. */
export const getOttApp = ({ott: {appOnlyClicked, merchantDetails}}: RootState): boolean =>
  appOnlyClicked && (merchantDetails?.appOnly === true || merchantDetails?.deepLinkUrl !== null);

/** Whether an experiment shows one-time cards in pink. */
export const isPinkOttDisplayActive = (state: RootState): boolean =>
  isExperimentOn(state, 'show_ott_cards_as_pink_xp');

/** Whether the app itself can add cards to the phone's wallet. */
export const getCanAddToWallet = (state: RootState): boolean =>
  canAddCards && isExperimentOn(state, 'enable_push_provisioning');
