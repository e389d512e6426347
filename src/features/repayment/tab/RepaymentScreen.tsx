import {useEffect, useLayoutEffect} from 'react';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {HeaderAccountBanner} from '#/components/cards/HeaderAccountBanner';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {usePullToRefresh} from '#/components/screens/usePullToRefresh';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {useIsOld} from '#/core/useIsOld';
import {useLasts} from '#/core/useLasts';
import {
  getLoanPayments,
  resetMarketplaceLoanDetails,
  updateUpcomingPayment,
} from '#/credit/actions';
import {useIsPayNow} from '#/features/onboarding/entry/useIsPayNow';
import {getApplicationStatus} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {DebtNotice} from '../components/DebtNotice';
import {ActiveLoans} from './ActiveLoans';
import {NextPayment} from './NextPayment';
import {PaymentsTab} from './PaymentsTab';
import {UseEverywhereRepaymentSection} from './UseEverywhereRepaymentSection';

const PAYMENT_HEIGHTS = [46, 46, 46, 46, 46, 46];

/** What the person owes: the next payment, all others, and the loans behind them. */
export function RepaymentScreen() {
  const {
    activeLoans,
    errorMessage,
    fetchErrors,
    isAwaitingNetworkRequest,
    isFetchingPayments,
    nextPayment,
    pastPayments,
    paymentHeader,
    upcomingPayments,
    useEverywhereStatement,
  } = useSelector(({repayment}: RootState) => repayment);
  const banner = useSelector(({bootstrap}: RootState) => bootstrap.payload?.repaymentTabBanner);
  const payNowOnly = useIsPayNow(useSelector(getApplicationStatus));
  const dispatch = useDispatch();
  const load = () => dispatch(getLoanPayments());
  const pull = usePullToRefresh(load, isAwaitingNetworkRequest);

  // Runs before the first paint, which would otherwise say that the payments could not be loaded.
  useLayoutEffect(() => {
    dispatch(getLoanPayments());
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_TAB'}));
    dispatch(resetMarketplaceLoanDetails());
  }, [dispatch]);

  // What could not be fetched may still list what has been paid since.
  const isOld = useIsOld('payments');
  const isOldForLong = useLasts(isOld);
  useOnFocus(() => (isOld || fetchErrors.payments) && load());

  const next = upcomingPayments?.payments[0];
  useEffect(() => {
    if (next) {
      dispatch(updateUpcomingPayment(next.key));
    }
  }, [dispatch, next]);

  const parts = [paymentHeader, upcomingPayments, pastPayments, activeLoans];
  const hasFailed = !isFetchingPayments && parts.includes(null);
  const failure = fetchErrors.payments || translate('generic_error');
  return (
    <SafeAreaViewWithError containerStyle={styles.screen} errorMessage={errorMessage}>
      <CenteredHeader text={translate('make_next_payment')} />
      {hasFailed && parts.every(part => part === null) ? (
        <ErrorScreen canRetry errorMessage={failure} onRetry={load} />
      ) : (
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<RefreshControl {...pull} />}
          style={styles.list}
        >
          {banner && (
            <HeaderAccountBanner
              banner={{title: banner.title, description: banner.description}}
              bannerType={banner.bannerType}
            />
          )}
          {hasFailed ? (
            <RetryNotice isLoading={isAwaitingNetworkRequest} message={failure} onRetry={load} />
          ) : (
            <DebtNotice />
          )}
          <NextPayment
            canPay={!isOldForLong}
            details={nextPayment?.key === next?.key ? nextPayment?.details : undefined}
            isFetching={isFetchingPayments}
            paymentHeader={paymentHeader}
          />
          {upcomingPayments && pastPayments ? (
            <PaymentsTab
              isAwaitingNetworkRequest={isAwaitingNetworkRequest}
              pastPayments={pastPayments}
              payNowOnly={payNowOnly}
              upcomingPayments={upcomingPayments}
            />
          ) : (
            isFetchingPayments && <PlaceholderRows heights={PAYMENT_HEIGHTS} />
          )}
          {activeLoans && (
            <ActiveLoans
              activeLoans={activeLoans}
              isAwaitingNetworkRequest={isAwaitingNetworkRequest}
            />
          )}
          {useEverywhereStatement && (
            <UseEverywhereRepaymentSection useEverywhereStatement={useEverywhereStatement} />
          )}
        </ScrollView>
      )}
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.background},
  list: {flex: 1},
  content: {
    gap: spacing.spacing3x,
    paddingHorizontal: spacing.gutter,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing5x,
  },
});
