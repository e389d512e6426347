import {StyleSheet, View} from 'react-native';
import type {LoanList} from '#/api/types/loans';
import type {PaymentRow} from '#/api/types/payments';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {spacing} from '#/theme/theme';
import {LoanRow} from './LoanRow';
import {PaymentRowElement} from './PaymentRowElement';

type RepaymentSectionProps = {
  activeLoans?: LoanList | null;
  payments?: PaymentRow[];
  /** Called with the uuid of a loan, or the key of a payment. */
  onClick: (key: string) => void;
  /** True while the request of a pressed row is pending. */
  loading: boolean;
  maxPaymentsShowing?: number;
  /** If false, all payments are shown as paid. */
  isUpcomingPayments?: boolean;
};

/** A list of loans or payments. A pressed row shows a spinner until the response arrives. */
export function RepaymentSection({
  activeLoans,
  payments = [],
  onClick,
  loading,
  maxPaymentsShowing,
  isUpcomingPayments = false,
}: RepaymentSectionProps) {
  const [pressedKey, setPressedKey] = usePressedKey(loading);
  const press = (key: string) => {
    setPressedKey(key);
    onClick(key);
  };
  const loans = activeLoans?.upcomingLoans ?? [];
  const shownPayments = payments.slice(0, maxPaymentsShowing);
  return (
    <View>
      {loans.length > 0 && (
        <View style={styles.loans}>
          {loans.map(loan => (
            <LoanRow
              isLoading={pressedKey === loan.loanUuid}
              key={loan.loanUuid}
              loan={loan}
              onPress={press}
            />
          ))}
        </View>
      )}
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

const styles = StyleSheet.create({
  loans: {gap: spacing.spacingOneAndHalfx, marginVertical: spacing.spacingHalfx},
});
