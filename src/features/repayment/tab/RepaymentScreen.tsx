import {useEffect} from 'react';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {HeaderAccountBanner} from '#/components/cards/HeaderAccountBanner';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {usePullToRefresh} from '#/components/screens/usePullToRefresh';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {useIsOld, useIsOnItsWay} from '#/core/useIsOld';
import {
  getLoanPayments,
  resetMarketplaceLoanDetails,
  updateUpcomingPayment,
} from '#/credit/actions';
import {useIsPayNow} from '#/features/onboarding/entry/useIsPayNow';
import {getApplicationStatus} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {DebtNotice, OWED} from '../components/DebtNotice';
import {LoadedPart} from '../components/LoadedPart';
import {ActiveLoans} from './ActiveLoans';
import {NextPayment} from './NextPayment';
import {PaymentsTab} from './PaymentsTab';
import {UseEverywhereRepaymentSection} from './UseEverywhereRepaymentSection';

/** What the person owes: the next payment, all others, and the loans behind them. */
export function RepaymentScreen() {
  const {
    activeLoans,
    errorMessage,
    fetchErrors,
    isAwaitingNetworkRequest,
    nextPayment,
    pastPayments,
    paymentHeader,
    upcomingPayments,
    useEverywhereStatement,
  } = useSelector(({repayment}: RootState) => repayment);
  const banner = useSelector(({bootstrap}: RootState) => bootstrap.payload?.repaymentTabBanner);
  const duePayment = useSelector(({bootstrap}: RootState) => bootstrap.payload?.duePayment);
  const payNowOnly = useIsPayNow(useSelector(getApplicationStatus));
  const dispatch = useDispatch();
  const load = () => dispatch(getLoanPayments());
  const pull = usePullToRefresh(load, useIsOnItsWay('debt', 'upcomingPayments'));

  useOnOpening(() => {
    dispatch(getLoanPayments());
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_TAB'}));
    dispatch(resetMarketplaceLoanDetails());
  });
  const isOld = useIsOld(...OWED);
  const hasFailed = OWED.some(part => fetchErrors[part]);
  useOnFocus(() => (isOld || hasFailed) && load());

  const next = upcomingPayments?.payments[0];
  useEffect(() => {
    if (next) {
      dispatch(updateUpcomingPayment(next.key));
    }
  }, [dispatch, next]);

  const isEmpty = [paymentHeader, upcomingPayments, pastPayments, activeLoans].every(
    part => part === null,
  );
  return (
    <SafeAreaViewWithError containerStyle={styles.screen} errorMessage={errorMessage}>
      <CenteredHeader text={translate('make_next_payment')} />
      {isEmpty && fetchErrors.debt ? (
        <ErrorScreen
          canRetry={fetchErrors.debt.canRetry}
          errorMessage={fetchErrors.debt.message}
          onRetry={load}
        />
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
          <DebtNotice />
          <LoadedPart
            heights={duePayment === null ? [] : [duePayment?.isOverdue ? 184 : 134]}
            part="debt"
            value={paymentHeader}
          >
            {header => (
              <NextPayment
                details={nextPayment?.key === next?.key ? nextPayment?.details : undefined}
                paymentHeader={header}
              />
            )}
          </LoadedPart>
          <PaymentsTab
            isAwaitingNetworkRequest={isAwaitingNetworkRequest}
            pastPayments={pastPayments}
            payNowOnly={payNowOnly}
            upcomingPayments={upcomingPayments}
          />
          <LoadedPart heights={[64, 64]} part="activeLoans" value={activeLoans}>
            {loans => (
              <ActiveLoans
                activeLoans={loans}
                isAwaitingNetworkRequest={isAwaitingNetworkRequest}
              />
            )}
          </LoadedPart>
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
