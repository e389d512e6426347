import {SmallModalContainer} from '#/components/sheets/SmallModalContainer';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';

type BillPaymentConfirmationContainerProps<PaymentOption> = {
  isVisible: boolean;
  paymentOption: PaymentOption;
  confirmationContainer: {
    description: string;
    confirmationLabel: string;
    cancellationLabel: string;
  };
  onConfirm: (paymentOption: PaymentOption) => void;
  onCancel: () => void;
};

export function BillPaymentConfirmationContainer<PaymentOption>({
  isVisible,
  paymentOption,
  confirmationContainer,
  onConfirm,
  onCancel,
}: BillPaymentConfirmationContainerProps<PaymentOption>) {
  return (
    <SmallModalContainer
      {...confirmationContainer}
      icon={<ConfirmationIllustration />}
      isVisible={isVisible}
      onCancel={onCancel}
      onConfirm={() => onConfirm(paymentOption)}
    />
  );
}
