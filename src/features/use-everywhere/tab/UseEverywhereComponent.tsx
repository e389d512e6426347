import {RefreshControl, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {
  DatedTransactions,
  TransactionsOverview,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import {EmptyState} from '#/components/messages/EmptyState';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {MissingPart} from '#/components/messages/MissingPart';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {usePages} from '#/components/screens/usePages';
import {usePullToRefresh} from '#/components/screens/usePullToRefresh';
import {useFailure, useIsFetching} from '#/core/useIsFetching';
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
import {getUseEverywhere} from '../selectors';
import {StatementsOverview} from '../statements/StatementsOverview';
import {DatedTransactionsList} from '../transactions/DatedTransactionsList';
import {
  type DatedListSection,
  toFlatListDatedListItem,
} from '../transactions/toFlatListDatedListItem';
import {DetailsContainer} from './DetailsContainer';
import {PositveBalanceContainer} from './PositveBalanceContainer';
import {UseEverywhereCardDisplays} from './UseEverywhereCardDisplays';
import {WalletControl} from './WalletControl';

/** The user's cards, followed by the purchases and statements. */
export function UseEverywhereComponent({details}: {details: UseEverywhereDetails}) {
  const {transactionsOverview} = useSelector(getUseEverywhere);
  const {physicalCard, positiveBalanceContainer, virtualCard} = details;
  const hasPhysicalSlot =
    physicalCard || details.canOrderPhysicalCard || details.cardShippingInfoContainer;
  const slots: CardFaceType[] = hasPhysicalSlot ? ['virtual', 'physical'] : ['virtual'];
  const pages = usePages(0);
  const selected = slots[pages.activePage] ?? 'virtual';
  const hasCard = Boolean(selected === 'virtual' ? virtualCard : physicalCard);
  const dispatch = useDispatch();
  const pull = usePullToRefresh(
    () => {
      dispatch(getTransactionsOverview());
      dispatch(getUseEverywhereDetails());
      dispatch(getRecentStatements());
    },
    useIsFetching('card', 'purchases', 'statements'),
  );
  return (
    <DatedTransactionsList
      datedItems={hasCard && transactionsOverview ? listPurchases(transactionsOverview) : []}
      hasStickyDays={false}
      header={
        <View style={styles.header}>
          <UseEverywhereCardDisplays
            details={details}
            pages={pages}
            selected={selected}
            slots={slots}
          />
          {selected === 'virtual' && virtualCard && devicePlatformIs('android') && (
            <WalletControl virtualCard={virtualCard} />
          )}
          {hasCard && (
            <>
              <DetailsContainer details={details} />
              {positiveBalanceContainer && (
                <PositveBalanceContainer positiveBalanceContainer={positiveBalanceContainer} />
              )}
              <CardActivity />
            </>
          )}
        </View>
      }
      refreshControl={<RefreshControl {...pull} />}
    />
  );
}

const countTransactions = (days: DatedTransactions[]) =>
  days.reduce((sum, day) => sum + day.transactions.length, 0);

/** Adds a title above the first day of a list. An empty list stays empty. */
const addTitle = (title: string, [first, ...others]: DatedListSection[]): DatedListSection[] =>
  first ? [{...first, title}, ...others] : [];

const listPurchases = ({pendingTransactions, recentTransactions}: TransactionsOverview) => [
  ...addTitle(
    `${translate('use_everywhere_pending_transactions')} (${countTransactions(pendingTransactions)})`,
    toFlatListDatedListItem(pendingTransactions),
  ),
  ...addTitle(
    translate('use_everywhere_recent_transactions'),
    toFlatListDatedListItem(recentTransactions),
  ),
];

/** The heights of the title, and of two statements with an offer to pay in instalments. */
const STATEMENT_HEIGHTS = [32, 178, 184];

/**
 * Shows the statements. If there are no purchases to list below them, also shows a placeholder, an error or
 * an empty state for the purchases.
 */
function CardActivity() {
  const {recentStatements, transactionsOverview} = useSelector(getUseEverywhere);
  const statementsFailure = useFailure('statements');
  const purchasesFailure = useFailure('purchases');
  const dispatch = useDispatch();
  const loadMissing = () => {
    if (!transactionsOverview) {
      dispatch(getTransactionsOverview());
    }
    if (!recentStatements) {
      dispatch(getRecentStatements());
    }
  };
  useOnFocus(() => (statementsFailure || purchasesFailure) && loadMissing());
  // If both requests have failed for the same reason, such as a lost connection, one notice is enough.
  const isExplained = !recentStatements && purchasesFailure?.message === statementsFailure?.message;
  const {pendingTransactions = [], recentTransactions = []} = transactionsOverview ?? {};
  return (
    <>
      {recentStatements ? (
        <StatementsOverview
          onBatchFinance={statementUuid => dispatch(goToBatchFinancing(statementUuid))}
          statementsOverview={recentStatements}
        />
      ) : (
        <MissingPart heights={STATEMENT_HEIGHTS} onRetry={loadMissing} record="statements" />
      )}
      {!transactionsOverview && !purchasesFailure && (
        <FadingPlaceholder style={styles.placeholder} />
      )}
      {!transactionsOverview && purchasesFailure && !isExplained && (
        <RetryNotice {...purchasesFailure} onRetry={loadMissing} />
      )}
      {transactionsOverview && pendingTransactions.length + recentTransactions.length === 0 && (
        <EmptyState title={translate('use_everywhere_no_recent_transactions')} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {gap: spacing.spacing3x},
  placeholder: {height: spacing.spacing18x, borderRadius: spacing.spacing1x},
});
