import {Text} from 'react-native';
import type {Bill} from '#/api/types/billPay';
import {textStyles} from '#/components/text/textStyles';
import {formatAmount} from '#/localisation/money';
import {BillPayAmountStep} from './BillPayAmountStep';
import type {Amount} from './useAmount';

/** Lets the user choose the amount, and shows it once it is chosen. */
export function BillPayPaymentOptions({bill, choice}: {bill: Bill; choice: Amount}) {
  const {finishedAmount} = choice;
  return finishedAmount ? (
    <Text style={textStyles.value}>{formatAmount(finishedAmount.amountE5)}</Text>
  ) : (
    <>
      <BillPayAmountStep bill={bill} choice={choice} />
      {bill.details?.map(detail => (
        <Text key={detail} style={textStyles.caption}>
          {detail}
        </Text>
      ))}
    </>
  );
}
