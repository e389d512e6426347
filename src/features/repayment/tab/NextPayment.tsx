import {StyleSheet} from 'react-native';
import type {PaymentDetails, PaymentHeader} from '#/api/types/payments';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {LoanNoticeActionBar} from '#/components/messages/LoanNoticeActionBar';
import {navigate} from '#/core/navigation';
import {spacing} from '#/theme/theme';
import {HorizontalActionBar} from '../components/HorizontalActionBar';

type NextPaymentProps = {
  paymentHeader: PaymentHeader | null;
  /** Its parts, once they are loaded. */
  details?: PaymentDetails;
  isFetching: boolean;
  /** False while it may have been paid already. */
  canPay: boolean;
};

const nameLoans = ({section}: PaymentDetails): string =>
  [...new Set(section.payments.map(({title}) => title))].join(', ');

/** The next payment, and anything that needs attention. Null if there is nothing. */
export function NextPayment({paymentHeader, details, isFetching, canPay}: NextPaymentProps) {
  const {header, notice} = paymentHeader ?? {};
  if (header === undefined && notice === undefined) {
    return isFetching ? <FadingPlaceholder style={styles.placeholder} /> : null;
  }
  return (
    <>
      {header && (
        <HorizontalActionBar
          buttonText={header.action.label}
          leftContent={header.dateLabel}
          leftTitle={header.dateValue ?? ''}
          onClick={canPay ? () => navigate({routeName: 'MakePaymentSingleOption'}) : undefined}
          rightContent={header.amountLabel}
          rightTitle={header.amountValue.displayValue}
          subject={details ? nameLoans(details) : ''}
        />
      )}
      {notice && canPay && <LoanNoticeActionBar notice={notice} />}
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: {height: 1.4 * spacing.spacing12x, borderRadius: spacing.spacing1x},
});
