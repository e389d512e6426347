import type {ReactNode} from 'react';
import type {Bill} from '#/api/types/billPay';
import {Step} from '#/components/checkout/Step';
import {translate} from '#/localisation/i18n';
import {BillPayPaymentOptions} from './BillPayPaymentOptions';
import {BillPayQuantityContainer} from './BillPayQuantityContainer';
import type {Amount} from './useAmount';

interface AmountStepsProps {
  bill: Bill;
  choice: Amount;
  /** Undefined if the product has no description. */
  seeMore?: () => void;
  /** The button that confirms the amount. */
  children: ReactNode;
}

/** The steps of a payment in which the user chooses the amount and the quantity. */
export function AmountSteps({bill, choice, seeMore, children}: AmountStepsProps) {
  const {chosenAmount, isShown, quantity, updateQuantity} = choice;
  const unitAmount = bill.isQuantitySelectionAvailable && chosenAmount;
  return (
    <>
      {isShown && (
        <Step seeMore={seeMore} title={translate('payment_amount')}>
          <BillPayPaymentOptions bill={bill} choice={choice} />
          {!unitAmount && children}
        </Step>
      )}
      {unitAmount && (
        <Step>
          <BillPayQuantityContainer
            finalAmount={unitAmount}
            selectedQuantity={quantity}
            updateQuantity={updateQuantity}
          />
          {children}
        </Step>
      )}
      {!isShown && !unitAmount && children}
    </>
  );
}
