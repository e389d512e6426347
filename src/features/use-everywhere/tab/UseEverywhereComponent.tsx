import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {DatedTransactions, UseEverywhereDetails} from '#/api/types/useEverywhere';
import {EmptyState} from '#/components/messages/EmptyState';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {OldNotice} from '#/components/messages/OldNotice';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {usePages} from '#/components/screens/usePages';
import {usePullToRefresh} from '#/components/screens/usePullToRefresh';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {spacing} from '#/theme/theme';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
  goToBatchFinancing,
} from '../actions';
import type {CardFaceType} from '../card/UseEverywhereCardDisplay';
import {useIsCardUncertain} from '../card/useIsCardUncertain';
import {useMayFinance} from '../financing/useMayFinance';
import {StatementsOverview} from '../statements/StatementsOverview';
import {TransactionsListWithHeader} from '../transactions/TransactionsListWithHeader';
import {DetailsContainer} from './DetailsContainer';
import {PositveBalanceContainer} from './PositveBalanceContainer';
import {UseEverywhereCardDisplays} from './UseEverywhereCardDisplays';
import {WalletControl} from './WalletControl';

/** The user's cards, followed by the activity of the one in view. */
export function UseEverywhereComponent({details}: {details: UseEverywhereDetails}) {
  const isLoading = useSelector(({useEverywhere}: RootState) => useEverywhere.isLoading);
  const {canOrderPhysicalCard, physicalCard, positiveBalanceContainer, virtualCard} = details;
  const slots: CardFaceType[] =
    physicalCard || canOrderPhysicalCard ? ['virtual', 'physical'] : ['virtual'];
  const pages = usePages(0);
  const selected = slots[pages.activePage] ?? 'virtual';
  const isUncertain = useIsCardUncertain(selected);
  const mayFinance = useMayFinance();
  const dispatch = useDispatch();
  const pull = usePullToRefresh(() => {
    dispatch(getTransactionsOverview());
    dispatch(getUseEverywhereDetails());
    dispatch(getRecentStatements());
  }, isLoading);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl {...pull} />}
      style={styles.list}
    >
      <OldNotice
        isInDoubt={isUncertain || !mayFinance}
        records={['ownCards', 'card', 'purchases', 'statements']}
      />
      <UseEverywhereCardDisplays
        details={details}
        pages={pages}
        selected={selected}
        slots={slots}
      />
      {selected === 'virtual' && virtualCard && !isUncertain && devicePlatformIs('android') && (
        <WalletControl virtualCard={virtualCard} />
      )}
      {(selected === 'virtual' ? virtualCard : physicalCard) && (
        <>
          <DetailsContainer details={details} />
          {positiveBalanceContainer && (
            <PositveBalanceContainer positiveBalanceContainer={positiveBalanceContainer} />
          )}
          <CardActivity />
        </>
      )}
    </ScrollView>
  );
}

const countTransactions = (days: DatedTransactions[]) =>
  days.reduce((sum, day) => sum + day.transactions.length, 0);

/** The statements and the latest purchases. */
function CardActivity() {
  const {isLoading, recentStatements, transactionsOverview} = useSelector(
    ({useEverywhere}: RootState) => useEverywhere,
  );
  const dispatch = useDispatch();
  const loadMissing = () => {
    if (!transactionsOverview) {
      dispatch(getTransactionsOverview());
    }
    if (!recentStatements) {
      dispatch(getRecentStatements());
    }
  };
  const {pendingTransactions = [], recentTransactions = []} = transactionsOverview ?? {};
  const isMissing = !recentStatements || !transactionsOverview;
  return (
    <>
      {isMissing && !isLoading && (
        <RetryNotice
          isLoading={isLoading}
          message={translate('generic_error')}
          onRetry={loadMissing}
        />
      )}
      {recentStatements ? (
        <StatementsOverview
          isLoading={isLoading}
          onBatchFinance={statementUuid => dispatch(goToBatchFinancing(statementUuid))}
          statementsOverview={recentStatements}
        />
      ) : (
        isLoading && <FadingPlaceholder style={styles.placeholder} />
      )}
      {!transactionsOverview && isLoading && <FadingPlaceholder style={styles.placeholder} />}
      <TransactionsListWithHeader
        isLoading={isLoading}
        title={`${translate('use_everywhere_pending_transactions')} (${countTransactions(pendingTransactions)})`}
        transactions={pendingTransactions}
      />
      <TransactionsListWithHeader
        isLoading={isLoading}
        title={translate('use_everywhere_recent_transactions')}
        transactions={recentTransactions}
      />
      {transactionsOverview && pendingTransactions.length + recentTransactions.length === 0 && (
        <EmptyState title={translate('use_everywhere_no_recent_transactions')} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {
    gap: spacing.spacing3x,
    paddingHorizontal: spacing.gutter,
    paddingBottom: spacing.spacing5x,
  },
  placeholder: {height: spacing.spacing18x, borderRadius: spacing.spacing1x},
});
