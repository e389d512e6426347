import {Fragment} from 'react';
import {View} from 'react-native';
import type {DatedTransactions} from '#/api/types/useEverywhere';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {useMayFinance} from '../financing/useMayFinance';
import {DatedHeading} from './DatedHeading';
import {DatedRow} from './DatedRow';
import {SectionTitleWithCTA} from './SectionTitleWithCTA';
import {toFlatListDatedListItem} from './toFlatListDatedListItem';

type TransactionsListWithHeaderProps = {
  title: string;
  transactions: DatedTransactions[];
  isLoading: boolean;
};

/** For a screen that scrolls as a whole. Without transactions, the title is hidden too. */
export function TransactionsListWithHeader({
  title,
  transactions,
  isLoading,
}: TransactionsListWithHeaderProps) {
  const mayFinance = useMayFinance();
  return transactions.length > 0 ? (
    <View>
      <SectionTitleWithCTA title={title} />
      {toFlatListDatedListItem(transactions, mayFinance).map(({date, items}) => (
        <Fragment key={date}>
          <DatedHeading date={date} />
          {items.map((item, index) => (
            <Fragment key={item.key}>
              {index > 0 && <TavuDivider />}
              <DatedRow isLoading={isLoading} item={item} />
            </Fragment>
          ))}
        </Fragment>
      ))}
    </View>
  ) : null;
}
