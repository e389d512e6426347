import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {HeaderAccountBanner} from '#/components/cards/HeaderAccountBanner';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {LongList} from '#/components/lists/LongList';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {TOAST_SPACE} from '#/components/screens/ScreenFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {usePullToRefresh} from '#/components/screens/usePullToRefresh';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useFailure, useIsFetching} from '#/core/useIsFetching';
import {
  getLoanDetails,
  getLoanPayments,
  resetMarketplaceLoanDetails,
  updateUpcomingPayment,
} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {useIsPayNow} from '#/features/onboarding/entry/useIsPayNow';
import {getApplicationStatus} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {LoadedPart} from '../components/LoadedPart';
import {LoanRow} from '../components/LoanRow';
import {NextPayment} from './NextPayment';
import {PaymentsTab} from './PaymentsTab';
import {UseEverywhereRepaymentSection} from './UseEverywhereRepaymentSection';

/** The tab with the next payment, all upcoming and past payments, and the active loans. */
export function RepaymentScreen() {
  const {
    activeLoans,
    errorMessage,
    isAwaitingNetworkRequest,
    pastPayments,
    paymentHeader,
    upcomingPayments,
    useEverywhereStatement,
  } = useSelector(getRepayment);
  const banner = useSelector(({bootstrap}: RootState) => bootstrap.payload?.repaymentTabBanner);
  const duePayment = useSelector(({bootstrap}: RootState) => bootstrap.payload?.duePayment);
  const payNowOnly = useIsPayNow(useSelector(getApplicationStatus));
  const dispatch = useDispatch();
  const load = () => dispatch(getLoanPayments());
  const pull = usePullToRefresh(load, useIsFetching('debt', 'upcomingPayments'));

  useOnOpening(() => {
    dispatch(getLoanPayments());
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_TAB'}));
    dispatch(resetMarketplaceLoanDetails());
  });
  useEffectWhen(upcomingPayments?.payments[0], ({key}) => dispatch(updateUpcomingPayment(key)));

  const [pressedLoan, setPressedLoan] = usePressedKey(isAwaitingNetworkRequest);
  const openLoan = (loanUuid: string) => {
    const params = {loan_uuid: loanUuid};
    setPressedLoan(loanUuid);
    dispatch(getLoanDetails(loanUuid));
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_ACTIVE_LOAN', params}));
  };

  const debtFailure = useFailure('debt');
  const isEmpty = [paymentHeader, upcomingPayments, pastPayments, activeLoans].every(
    part => part === null,
  );
  const top = (
    <View style={styles.top}>
      {banner && (
        <HeaderAccountBanner
          banner={{title: banner.title, description: banner.description}}
          bannerType={banner.bannerType}
        />
      )}
      <LoadedPart
        heights={duePayment === null ? [] : [duePayment?.isOverdue ? 160 : 149]}
        part="debt"
        value={paymentHeader}
      >
        {header => <NextPayment paymentHeader={header} />}
      </LoadedPart>
      <PaymentsTab
        isAwaitingNetworkRequest={isAwaitingNetworkRequest}
        pastPayments={pastPayments}
        payNowOnly={payNowOnly}
        upcomingPayments={upcomingPayments}
      />
      <LoadedPart heights={[64, 64]} part="activeLoans" value={activeLoans}>
        {({upcomingLoans}) =>
          upcomingLoans.length > 0 && (
            <RepaymentHeader title={translate('repayment_active_loans')} />
          )
        }
      </LoadedPart>
    </View>
  );
  return (
    <SafeAreaViewWithError errorMessage={errorMessage}>
      <CenteredHeader text={translate('make_next_payment')} />
      {isEmpty && debtFailure ? (
        <ErrorScreen
          canRetry={debtFailure.canRetry}
          errorMessage={debtFailure.message}
          onRetry={load}
        />
      ) : (
        <LongList
          {...pull}
          ListFooterComponent={
            useEverywhereStatement && (
              <UseEverywhereRepaymentSection useEverywhereStatement={useEverywhereStatement} />
            )
          }
          ListHeaderComponent={top}
          contentContainerStyle={styles.content}
          data={activeLoans?.upcomingLoans}
          keyExtractor={loan => loan.loanUuid}
          renderItem={({item}) => (
            <LoanRow isLoading={item.loanUuid === pressedLoan} loan={item} onPress={openLoan} />
          )}
          style={styles.list}
        />
      )}
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  list: {flex: 1},
  top: {gap: spacing.spacing3x},
  content: {
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.gutter,
    paddingTop: spacing.spacing1x,
    paddingBottom: TOAST_SPACE,
  },
});
