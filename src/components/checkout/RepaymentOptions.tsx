import {StyleSheet, View} from 'react-native';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {type PaymentPlan, PaymentPlanContainer} from './PaymentPlanContainer';

type RepaymentOption = PaymentPlan & {
  /** The number of payments. It is 0 if the user pays everything at once. */
  installments?: number;
};

type RepaymentOptionsProps<Option extends RepaymentOption> = {
  paymentOptions: Option[];
  selectedPaymentOption?: {uuid: string} | null;
  /** Whether to offer a payment of the full amount at once. That makes no sense for a cash loan. */
  isBillPay?: boolean;
  onClick: (option: Option) => void;
};

/** Lets the user choose a repayment plan. */
export function RepaymentOptions<Option extends RepaymentOption>({
  paymentOptions,
  selectedPaymentOption,
  isBillPay = false,
  onClick,
}: RepaymentOptionsProps<Option>) {
  return (
    <View
      accessibilityLabel={translate('payment_how_pay_back_description')}
      accessibilityRole="radiogroup"
      style={styles.plans}
    >
      {paymentOptions
        .filter(({installments}) => isBillPay || installments !== 0)
        .map(option => (
          <PaymentPlanContainer
            key={option.uuid}
            {...option}
            onSelectedOption={() => onClick(option)}
            selectedOption={selectedPaymentOption?.uuid ?? ''}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({plans: {gap: spacing.spacingOneAndHalfx}});
