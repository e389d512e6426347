import {StyleSheet, View} from 'react-native';
import type {PaymentRow} from '#/api/types/payments';
import {TextButton} from '#/components/buttons/TextButton';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {RepaymentSection} from '../components/RepaymentSection';
import {NoPaymentsContainer} from './NoPaymentsContainer';

const MAX_PAYMENTS_IN_TAB_BAR = 5;

type TabViewScreenProps = {
  payments: PaymentRow[];
  isUpcomingPayments: boolean;
  isAwaitingNetworkRequest: boolean;
  onClick: (key: string) => void;
};

/** The first payments of a list, with a link to all of them. */
export function TabViewScreen({
  payments,
  isUpcomingPayments,
  isAwaitingNetworkRequest,
  onClick,
}: TabViewScreenProps) {
  const title = translate(
    isUpcomingPayments ? 'repayment_upcoming_payments' : 'repayment_past_payments',
  );
  const seeMore = () =>
    navigate({routeName: 'SeeMorePayments', params: {isUpcomingPayments, title}});
  return (
    <View aria-label={title} role="tabpanel">
      {payments.length === 0 && (
        <NoPaymentsContainer type={isUpcomingPayments ? 'upcoming' : 'past'} />
      )}
      <RepaymentSection
        isUpcomingPayments={isUpcomingPayments}
        loading={isAwaitingNetworkRequest}
        maxPaymentsShowing={MAX_PAYMENTS_IN_TAB_BAR}
        onClick={onClick}
        payments={payments}
      />
      {payments.length > MAX_PAYMENTS_IN_TAB_BAR && (
        <TextButton
          isSmall
          onPress={seeMore}
          style={styles.more}
          text={translate('repayment_see_more')}
        />
      )}
    </View>
  );
}

// Cancels the link's padding, so that its text is aligned with the amounts.
const styles = StyleSheet.create({more: {alignSelf: 'flex-end', marginRight: -spacing.spacing2x}});
