import type {ReactElement} from 'react';
import {SectionList, StyleSheet} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {colors, spacing} from '#/theme/theme';
import {DatedHeading} from './DatedHeading';
import {DatedRow} from './DatedRow';
import type {DatedListSection} from './toFlatListDatedListItem';

type DatedTransactionsListProps = {
  datedItems: DatedListSection[];
  isLoading: boolean;
  /** Scrolls away above the list. */
  header?: ReactElement;
  /** Takes the list's place when it has no days. */
  placeholder?: ReactElement;
};

/** A full screen of activity by day. The heading of the day stays visible above its rows. */
export const DatedTransactionsList = ({
  datedItems,
  isLoading,
  header,
  placeholder,
}: DatedTransactionsListProps) => (
  <SectionList
    contentContainerStyle={styles.content}
    initialNumToRender={12}
    ItemSeparatorComponent={TavuDivider}
    ListEmptyComponent={placeholder}
    ListHeaderComponent={header}
    renderItem={({item}) => <DatedRow isLoading={isLoading} item={item} />}
    renderSectionHeader={({section}) => <DatedHeading date={section.date} />}
    sections={datedItems.map(({date, items}) => ({date, data: items}))}
    stickySectionHeadersEnabled
    style={styles.list}
  />
);

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: colors.background},
  content: {flexGrow: 1, paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing3x},
});
