import {Text, View} from 'react-native';
import {EditableBox} from '#/components/fields/EditableBox';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import type {PaymentPlan} from './PaymentPlanContainer';
import {RepaymentOptions} from './RepaymentOptions';
import {Step} from './Step';

type PaymentPlanSelectionProps = {
  paymentOptions: PaymentPlan[];
  /** The plans are on their way. */
  isLoading?: boolean;
  /** The uuid of the plan that is chosen, or the empty text. */
  selectedOption: string;
  onSelectedOption: (uuid: string) => void;
  /** What the plans are for, in centavos. Without it there is no box with the amount. */
  orderAmount?: string;
  /** Goes back to where the amount can be changed. Without it there is no pencil. */
  onEditAmount?: () => void;
};

/** Lets the user choose a repayment plan. */
export function PaymentPlanSelection({
  paymentOptions,
  isLoading = false,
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
        {isLoading && <PlaceholderRows heights={[116, 124, 96]} />}
      </Step>
    </View>
  );
}
