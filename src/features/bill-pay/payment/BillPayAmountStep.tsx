import {Text} from 'react-native';
import type {Bill} from '#/api/types/billPay';
import {AmountsPanel} from '#/components/checkout/AmountsPanel';
import {CurrencyInput} from '#/components/fields/CurrencyInput';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {getAmountKind, getFixedAmount, getSuggestedAmount} from './payableAmount';
import type {Amount} from './useAmount';

interface BillPayAmountStepProps {
  bill: Bill;
  choice: Amount;
}

/** The amount to pay: fixed by the biller, chosen from a list, or typed. */
export function BillPayAmountStep({bill, choice}: BillPayAmountStepProps) {
  const {chosenAmount, typedAmount} = choice;
  const {availableAmounts, supportsPartialPayment} = bill;
  switch (getAmountKind(bill)) {
    case 'listed':
      return (
        <AmountsPanel
          amounts={availableAmounts ?? []}
          onClick={option => choice.chooseAmount(option.amount)}
          selected={availableAmounts?.find(
            option => option.amount.amountE5 === chosenAmount?.amountE5,
          )}
        />
      );
    case 'fixed':
      return (
        <Text style={textStyles.figure}>{formatAmount(getFixedAmount(bill)?.amountE5 ?? 0)}</Text>
      );
    case 'typed':
      return (
        <>
          {!supportsPartialPayment && (
            <Text style={textStyles.body}>{translate('bill_pay_amount_exact_copy')}</Text>
          )}
          <CurrencyInput
            accessibilityLabel={translate('payment_amount')}
            error={choice.error}
            onType={({rawText}) => choice.typeAmount(rawText)}
            value={typedAmount ?? getSuggestedAmount(bill)}
          />
        </>
      );
  }
}
