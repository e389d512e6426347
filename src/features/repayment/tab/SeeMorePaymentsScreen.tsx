import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import {LongList} from '#/components/lists/LongList';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import type {RouteParams} from '#/core/navigation';
import {getRepayment} from '#/credit/selectors';
import {spacing} from '#/theme/theme';
import {DebtNotice} from '../components/DebtNotice';
import {usePaymentRows} from '../components/usePaymentRows';
import {NoLoan} from '../loan/NoLoan';

type SeeMorePaymentsScreenProps = {route: {params?: RouteParams['SeeMorePayments']}};

/** All payments that are to come, or all those of the past. */
export function SeeMorePaymentsScreen({route}: SeeMorePaymentsScreenProps) {
  const isUpcomingPayments = route.params?.isUpcomingPayments ?? true;
  const {errorMessage, pastPayments, upcomingPayments} = useSelector(getRepayment);
  const payments = isUpcomingPayments ? upcomingPayments?.payments : pastPayments?.pastPayments;
  const renderRow = usePaymentRows(isUpcomingPayments, payments);
  if (!payments) {
    return <NoLoan />;
  }
  return (
    <SafeAreaViewWithError errorMessage={errorMessage}>
      <LongList
        ListHeaderComponent={<DebtNotice />}
        contentContainerStyle={styles.content}
        data={payments}
        renderItem={renderRow}
      />
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing3x},
});
