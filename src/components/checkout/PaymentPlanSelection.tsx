import {Text, View} from 'react-native';
import {EditableBox} from '#/components/fields/EditableBox';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import type {PaymentPlan} from './PaymentPlanContainer';
import {RepaymentOptions} from './RepaymentOptions';
import {Step} from './Step';

type PaymentPlanSelectionProps = {
  paymentOptions: PaymentPlan[];
  /** The uuid of the selected plan, or an empty string. */
  selectedOption: string;
  onSelectedOption: (uuid: string) => void;
  /** The amount to finance, in centavos. Without an amount, the box that shows it is hidden. */
  orderAmount?: string;
  /**
   * Returns to the step in which the user can change the amount. Without this function, the pencil is hidden.
   */
  onEditAmount?: () => void;
};

/** The step in which the user chooses a repayment plan, below the amount of the purchase. */
export function PaymentPlanSelection({
  paymentOptions,
  selectedOption,
  onSelectedOption,
  orderAmount,
  onEditAmount,
}: PaymentPlanSelectionProps) {
  return (
    <View>
      {!!orderAmount && (
        <EditableBox onPress={onEditAmount} title={translate('ott_purchase_amount')}>
          <Text style={textStyles.figure}>
            {PriceFormatter.format((Number(orderAmount) || 0) / 100)}
          </Text>
        </EditableBox>
      )}
      <Step title={translate('payment_how_pay_back_description')}>
        <RepaymentOptions
          isBillPay
          onClick={({uuid}) => onSelectedOption(uuid)}
          paymentOptions={paymentOptions}
          selectedPaymentOption={{uuid: selectedOption}}
        />
      </Step>
    </View>
  );
}
