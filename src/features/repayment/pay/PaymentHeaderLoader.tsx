import {type ReactNode, useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentHeader} from '#/api/types/payments';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import type {RootState} from '#/core/state';
import {touched} from '#/core/upToDate';
import {getLoanPayments} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {NoPaymentsContainer} from '../tab/NoPaymentsContainer';

type PaymentHeaderLoaderProps = {children: (paymentHeader: PaymentHeader) => ReactNode};

/**
 * Renders its children once we know what there is to pay. That is fetched anew, since a transfer may
 * have arrived: until then it counts as old.
 */
export function PaymentHeaderLoader({children}: PaymentHeaderLoaderProps) {
  const {fetchErrors, isFetchingPayments, paymentHeader} = useSelector(
    ({repayment}: RootState) => repayment,
  );
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    dispatch(touched(['payments', 'bootstrap']));
  }, [dispatch]);

  const amountE5 = paymentHeader?.totalDue.amount.amountE5;
  // Without the amount, nobody can say that there is nothing to pay.
  if (paymentHeader && typeof amountE5 === 'number') {
    return amountE5 > 0 ? (
      children(paymentHeader)
    ) : (
      <View style={styles.screen}>
        <NoPaymentsContainer type="upcoming" />
      </View>
    );
  }
  return (
    <PlaceholderScreen
      failure={!isFetchingPayments && (fetchErrors.payments || translate('generic_error'))}
      heights={[64, 64, 240]}
      onRetry={() => dispatch(getLoanPayments())}
    />
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    padding: spacing.gutter,
    backgroundColor: colors.background,
  },
});
