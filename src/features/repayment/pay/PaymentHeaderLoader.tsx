import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PaymentHeader} from '#/api/types/payments';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
import {useFailure} from '#/core/useIsStale';
import {getPaymentPart} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {useAnnouncement} from '#/platform/announcement';
import {colors, customColors, spacing} from '#/theme/theme';
import {NoPaymentsContainer} from '../tab/NoPaymentsContainer';
import {useArrivedAmount} from './useArrivedAmount';
import {useStableDebt} from './useStableDebt';

type PaymentHeaderLoaderProps = {children: (paymentHeader: PaymentHeader) => ReactNode};

/**
 * Refetches the user's debt, because a transfer may have arrived. Renders the children with the debt. If
 * there is none, says that there is nothing to pay.
 */
export function PaymentHeaderLoader({children}: PaymentHeaderLoaderProps) {
  const failure = useFailure('debt');
  const paymentHeader = useStableDebt(repayment => repayment.paymentHeader);
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(getPaymentPart('debt'));
    dispatch(getPaymentPart('upcomingPayments'));
  });

  const amountE5 = paymentHeader?.totalDue.amount.amountE5;
  const arrivedE5 = useArrivedAmount(amountE5);
  // If the amount is missing, the user may still have a debt.
  if (!paymentHeader || typeof amountE5 !== 'number') {
    return (
      <PlaceholderScreen
        failure={failure}
        heights={[64, 64, 240]}
        onRetry={() => dispatch(getPaymentPart('debt'))}
      />
    );
  }
  return (
    <View style={styles.screen}>
      {arrivedE5 > 0 && <ArrivedAmount amountE5={arrivedE5} />}
      {amountE5 > 0 ? (
        children(paymentHeader)
      ) : (
        <View style={styles.empty}>
          <NoPaymentsContainer type="upcoming" />
        </View>
      )}
    </View>
  );
}

function ArrivedAmount({amountE5}: {amountE5: number}) {
  const text = translate('repayment_arrived', {amount: formatAmount(amountE5)});
  return (
    <Text {...useAnnouncement(text, 'status')} style={styles.arrived}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  arrived: {
    ...textStyles.bold,
    margin: spacing.gutter,
    marginBottom: 0,
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  empty: {padding: spacing.gutter},
});
