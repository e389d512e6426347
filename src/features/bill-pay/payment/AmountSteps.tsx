import {Text} from 'react-native';
import type {Bill} from '#/api/types/billPay';
import {Step} from '#/components/checkout/Step';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {BillPayAmountStep} from './BillPayAmountStep';
import {BillPayQuantityContainer} from './BillPayQuantityContainer';
import type {Amount} from './useAmount';

interface AmountStepsProps {
  bill: Bill;
  choice: Amount;
  /** Tells what is paid for, where there is something to tell. */
  seeMore?: () => void;
}

/** How much is to be paid, and how often. */
export function AmountSteps({bill, choice, seeMore}: AmountStepsProps) {
  const {chosenAmount, isShown, quantity, updateQuantity} = choice;
  return (
    <>
      {isShown && (
        <Step seeMore={seeMore} title={translate('payment_amount')}>
          <BillPayAmountStep bill={bill} choice={choice} />
          {bill.details?.map(detail => (
            <Text key={detail} style={textStyles.caption}>
              {detail}
            </Text>
          ))}
        </Step>
      )}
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
