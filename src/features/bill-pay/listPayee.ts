import type {BillerInputType} from '#/api/types/home';
import type {ReceiptDetail} from '#/components/screens/ReceiptScreen';
import {translate} from '#/localisation/i18n';

/** The receiver of a payment: the biller, its product, and the user's account number. */
export interface Payee {
  biller?: string;
  product?: string;
  inputType?: BillerInputType | null;
  beneficiaryAccountId?: string;
}

/** Returns the payee as rows of a receipt. */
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
