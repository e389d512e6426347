import {useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {DatedTransactionsList} from '../transactions/DatedTransactionsList';
import {NothingOpen} from '../transactions/NothingOpen';
import {toFlatListDatedListItem} from '../transactions/toFlatListDatedListItem';
import {StatementBalance} from './StatementBalance';

const getStatement = ({useEverywhere}: RootState) => useEverywhere.selectedStatement;

/** A statement, with the purchases and payments of its period. */
export function UseEverywhereStatementDetailsScreen() {
  const selectedStatement = useSelector(getStatement);
  return selectedStatement ? (
    <DatedTransactionsList
      datedItems={toFlatListDatedListItem(selectedStatement.transactions)}
      header={<StatementBalance statement={selectedStatement} />}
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
