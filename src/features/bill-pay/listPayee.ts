import type {BillerInputType} from '#/api/types/home';
import type {ReceiptDetail} from '#/components/screens/ReceiptScreen';
import {translate} from '#/localisation/i18n';

/** Who was paid, for which of their products, and how the account was identified. */
export interface Payee {
  biller?: string;
  product?: string;
  inputType?: BillerInputType | null;
  beneficiaryAccountId?: string;
}

/** The same as rows of a receipt. */
export const listPayee = ({
  beneficiaryAccountId = '',
  biller = '',
  inputType,
  product = '',
}: Payee): ReceiptDetail[] =>
  [
    {label: translate('payment_provider'), value: biller},
    {label: translate('marketplace_product_name'), value: product},
    {
      label: translate(
        inputType === 'PHONE_NUMBER'
          ? 'airtime_confirmation_phone_number'
          : 'bill_pay_confirmation_account_number',
      ),
      value: beneficiaryAccountId,
    },
  ].filter(({value}) => value);
