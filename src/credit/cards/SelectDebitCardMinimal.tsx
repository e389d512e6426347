import {useSelector} from 'react-redux';
import type {PaymentOption} from '#/api/types/loanOffer';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {getPaymentMethodIcon} from '#/components/cards/getPaymentMethodIcon';
import {nameCard} from '#/components/cards/nameCard';
import {PaymentMethodDisplay} from '#/components/cards/PaymentMethodDisplay';
import {Step} from '#/components/checkout/Step';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {explainCard} from '#/credit/isCardRequired';
import {translate} from '#/localisation/i18n';

type SelectDebitCardMinimalProps = Pick<
  PaymentOption,
  'installments' | 'isAutopayRequired' | 'isUpfrontPaymentRequired'
> & {
  /** Called when the user opens the list to choose another card. */
  onChange?: () => void;
};

/** Shows the debit card for a plan that requires one, with a link to change it. */
export function SelectDebitCardMinimal({onChange, ...plan}: SelectDebitCardMinimalProps) {
  const card = useSelector(({repayment}: RootState) => repayment.selectedDebitCard);

  function change() {
    onChange?.();
    navigate({routeName: 'SelectPaymentMethodBillPay'});
  }

  return (
    <Step
      {...(plan.installments === 0
        ? {title: translate('pay_now_choose_payment_method')}
        : {title: translate('bill_pay_select_payment_method'), description: explainCard(plan)})}
    >
      {card && (
        <PaymentMethodDisplay
          icon={getPaymentMethodIcon(card.brand)}
          title={translate('repayment_payment_method')}
          value={nameCard(card)}
        />
      )}
      <FlatButtonSmall
        mode="outlined"
        onPress={change}
        text={translate(card ? 'bill_payment_change_card' : 'bill_payment_add_card')}
      />
    </Step>
  );
}
