import {useSelector} from 'react-redux';
import type {PaymentOption} from '#/api/types/loanOffer';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {Step} from '#/components/checkout/Step';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {getPaymentMethodIcon} from './getPaymentMethodIcon';
import {PaymentMethodDisplay} from './PaymentMethodDisplay';

type SelectDebitCardMinimalProps = Pick<
  PaymentOption,
  'isAutopayRequired' | 'isUpfrontPaymentRequired'
>;

/** The debit card for a plan that is paid from one, and the way to another. */
export function SelectDebitCardMinimal({
  isAutopayRequired,
  isUpfrontPaymentRequired,
}: SelectDebitCardMinimalProps) {
  const card = useSelector(({repayment}: RootState) => repayment.selectedDebitCard);
  const isPaidLater = isAutopayRequired && !isUpfrontPaymentRequired;
  return (
    <Step
      description={translate(
        isPaidLater ? 'ott_select_payment_method_autopay' : 'ott_select_payment_method_subtitle',
      )}
      title={translate('bill_pay_select_payment_method')}
    >
      {card && (
        <PaymentMethodDisplay
          icon={getPaymentMethodIcon(card.brand)}
          title={translate('repayment_payment_method')}
          value={`**${card.lastFourDigits}`}
        />
      )}
      <FlatButtonSmall
        mode="outlined"
        onPress={() => navigate({routeName: 'SelectPaymentMethodBillPay'})}
        text={translate(card ? 'bill_payment_change_card' : 'bill_payment_add_card')}
      />
    </Step>
  );
}
