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
  /** Shows what is being paid for. Missing if there is nothing to show. */
  seeMore?: () => void;
  /** Ends the choice of the amount. */
  children: ReactNode;
}

/** How much to pay, and how many units. */
export function AmountSteps({bill, choice, seeMore, children}: AmountStepsProps) {
  const {chosenAmount, isShown, quantity, updateQuantity} = choice;
  return (
    <>
      {isShown && (
        <Step seeMore={seeMore} title={translate('payment_amount')}>
          <BillPayPaymentOptions bill={bill} choice={choice} />
          {children}
        </Step>
      )}
      {!isShown && children}
      {bill.isQuantitySelectionAvailable && chosenAmount && (
        <Step>
          <BillPayQuantityContainer
            finalAmount={chosenAmount}
            selectedQuantity={quantity}
            updateQuantity={updateQuantity}
          />
        </Step>
      )}
    </>
  );
}
