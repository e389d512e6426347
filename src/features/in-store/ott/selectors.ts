import type {PaymentOption} from '#/api/types/loanOffer';
import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getOtt = ({ott}: RootState) => ott;

/** The credit that is left for any purchase, as a text to be shown. */
export const getAvailableCredit = ({bootstrap}: RootState) =>
  bootstrap.payload?.creditBalance?.total?.available.displayValue;

/** The merchant that was opened last. */
export const getDirectIntegration = ({directIntegration}: RootState) => directIntegration;

export const getMerchantName = ({directIntegration}: RootState) => directIntegration.name;

/** What the merchant's own screens call it. */
export const getShownMerchantName = (state: RootState) => getMerchantName(state) || 'Tavu Merchant';

/** The title of the screens of a purchase. */
export const getFlowTitle = (state: RootState) => `${getShownMerchantName(state)} x Tavu`;

/** The chosen plan, if it is still among those for the current amount. */
export const getChosenPlan = ({ott}: RootState): PaymentOption | undefined =>
  ott.paymentOptions.find(({uuid}) => uuid === ott.selectedPaymentOption?.uuid);

/** Whether the loan for the current amount is signed but its card could not be created. */
export const isCardMissing = ({ott}: RootState): boolean =>
  ott.loanStage === 'SIGNED' && ott.loanAmount === ott.orderAmount;

/** Whether the merchant has an app of its own. */
export const getHasOwnApp = ({directIntegration, ott: {merchantDetails}}: RootState): boolean =>
  Boolean(
    merchantDetails?.appOnly || merchantDetails?.deepLinkUrl || directIntegration.deepLinkUrl,
  );

/** Whether the purchase is made in the merchant's own app. */
export const getOttApp = ({ott: {appOnlyClicked, merchantDetails}}: RootState): boolean =>
  appOnlyClicked && (merchantDetails?.appOnly === true || merchantDetails?.deepLinkUrl !== null);

/** Whether one-time cards are drawn in pink. */
export const isPinkOttDisplayActive = (state: RootState): boolean =>
  isExperimentOn(state, 'show_ott_cards_as_pink_xp');
