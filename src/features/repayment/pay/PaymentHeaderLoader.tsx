import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PaymentHeader} from '#/api/types/payments';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useFailure} from '#/core/useIsStale';
import {getPaymentPart} from '#/credit/actions';
import {colors, spacing} from '#/theme/theme';
import {NoPaymentsContainer} from '../tab/NoPaymentsContainer';
import {getOpeningAmount} from './useRepaymentAmount';
import {useStableDebt} from './useStableDebt';

type PaymentHeaderLoaderProps = {children: (paymentHeader: PaymentHeader) => ReactNode};

/**
 * Refetches the user's debt, because a transfer may have arrived. Renders the children, unless nothing is left to pay.
 */
export function PaymentHeaderLoader({children}: PaymentHeaderLoaderProps) {
  const failure = useFailure('debt');
  const paymentHeader = useStableDebt(({repayment}) => repayment.paymentHeader);
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(getPaymentPart('debt'));
    dispatch(getPaymentPart('upcomingPayments'));
  });

  // If the amount is missing, the user may still have a debt.
  if (typeof paymentHeader?.totalDue.amount.amountE5 !== 'number') {
    return (
      <PlaceholderScreen
        failure={failure}
        heights={[64, 64, 240]}
        onRetry={() => dispatch(getPaymentPart('debt'))}
      />
    );
  }
  return getOpeningAmount(paymentHeader) > 0 ? (
    children(paymentHeader)
  ) : (
    <View style={styles.empty}>
      <NoPaymentsContainer type="upcoming" />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {flex: 1, padding: spacing.gutter, backgroundColor: colors.background},
});
