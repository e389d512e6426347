import {useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {DatedTransactionsList} from '../transactions/DatedTransactionsList';
import {NothingOpen} from '../transactions/NothingOpen';
import {toFlatListDatedListItem} from '../transactions/toFlatListDatedListItem';
import {StatementBalance} from './StatementBalance';

/** A statement with all that was bought and paid in its time. */
export function UseEverywhereStatementDetailsScreen() {
  const {isLoading, selectedStatement} = useSelector(({useEverywhere}: RootState) => useEverywhere);
  return selectedStatement ? (
    <DatedTransactionsList
      datedItems={toFlatListDatedListItem(selectedStatement.transactions)}
      header={<StatementBalance statement={selectedStatement} />}
      isLoading={isLoading}
      placeholder={
        <EmptyState
          title={translate('use_everywhere_no_transactions', {
            period: selectedStatement.formattedCycleDates,
          })}
        />
      }
    />
  ) : (
    <NothingOpen />
  );
}
