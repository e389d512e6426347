import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import {ScreenDivider} from '#/components/checkout/ScreenDivider';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {getRepayment} from '#/credit/selectors';
import {spacing} from '#/theme/theme';
import {HorizontalActionBar} from '../components/HorizontalActionBar';
import {NoLoan} from '../loan/NoLoan';
import {LoansInstallmentsPerPayment} from './LoansInstallmentsPerPayment';

/** A payment, and the loans that it pays. */
export function PaymentDetailsScreen() {
  const {errorMessage, isAwaitingNetworkRequest, pastPaymentDetails, upcomingPaymentDetails} =
    useSelector(getRepayment);
  const details = upcomingPaymentDetails ?? pastPaymentDetails;
  const overview = upcomingPaymentDetails?.overview ?? pastPaymentDetails?.header;
  if (!details) {
    return <NoLoan />;
  }
  return (
    <SafeAreaViewWithError errorMessage={errorMessage}>
      <ScrollView contentContainerStyle={styles.content}>
        <HorizontalActionBar
          leftContent={overview?.dateLabel ?? ''}
          leftTitle={overview?.dateValue ?? ''}
          rightContent={overview?.amountLabel ?? ''}
          rightTitle={overview?.amountValue.displayValue ?? ''}
        />
        <ScreenDivider />
        <LoansInstallmentsPerPayment
          details={details}
          isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        />
      </ScrollView>
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
});
