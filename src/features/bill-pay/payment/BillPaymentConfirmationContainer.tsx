import type {BillPaymentOption} from '#/api/types/billPay';
import {SmallModalContainer} from '#/components/sheets/SmallModalContainer';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {useLastValue} from './useLastValue';

interface BillPaymentConfirmationContainerProps {
  /** The plan with the conditions. If undefined, the sheet is closed. */
  paymentOption?: BillPaymentOption;
  onConfirm: (paymentOption: BillPaymentOption) => void;
  onCancel: () => void;
}

/** A sheet in which the user agrees to the conditions of a plan. */
export function BillPaymentConfirmationContainer({
  paymentOption,
  onConfirm,
  onCancel,
}: BillPaymentConfirmationContainerProps) {
  const shownOption = useLastValue(paymentOption);
  return shownOption?.confirmationContainer ? (
    <SmallModalContainer
      {...shownOption.confirmationContainer}
      icon={<ConfirmationIllustration />}
      isVisible={Boolean(paymentOption)}
      onCancel={onCancel}
      onConfirm={() => onConfirm(shownOption)}
    />
  ) : null;
}
