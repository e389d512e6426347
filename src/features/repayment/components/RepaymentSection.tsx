import {View} from 'react-native';
import type {PaymentRow} from '#/api/types/payments';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {PaymentRowElement} from './PaymentRowElement';

type RepaymentSectionProps = {
  payments: PaymentRow[];
  /** Called with the key of a payment. */
  onClick: (key: string) => void;
  /** Whether something is loading, perhaps because of a press. */
  loading: boolean;
  /** How many payments are shown at most. */
  maxPaymentsShowing: number;
  /** Payments that are not upcoming are paid. */
  isUpcomingPayments: boolean;
};

/** The first payments of a list. The one that was pressed shows a spinner while it loads. */
export function RepaymentSection({
  payments,
  onClick,
  loading,
  maxPaymentsShowing,
  isUpcomingPayments,
}: RepaymentSectionProps) {
  const [pressedKey, setPressedKey] = usePressedKey(loading);
  const press = (key: string) => {
    setPressedKey(key);
    onClick(key);
  };
  const shownPayments = payments.slice(0, maxPaymentsShowing);
  return (
    <View>
      {shownPayments.map((payment, index) => (
        <PaymentRowElement
          isLoading={pressedKey === payment.key}
          key={payment.key}
          onClick={press}
          payment={{...payment, paid: !isUpcomingPayments}}
          showConnector={index < shownPayments.length - 1}
        />
      ))}
    </View>
  );
}
