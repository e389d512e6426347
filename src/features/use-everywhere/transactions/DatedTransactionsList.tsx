import type {ReactElement} from 'react';
import {type SectionListProps, StyleSheet, Text, View} from 'react-native';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {LongSectionList} from '#/components/lists/LongList';
import {textStyles} from '#/components/text/textStyles';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {colors, customColors, spacing} from '#/theme/theme';
import {getLoanDetails, getPaymentOptions, getTransactionDetails} from '../actions';
import {useIsBusyWith} from '../useIsBusyWith';
import {DatedRow} from './DatedRow';
import {SectionTitleWithCTA} from './SectionTitleWithCTA';
import type {DatedListItem, DatedListSection} from './toFlatListDatedListItem';

type DatedTransactionsListProps = Pick<SectionListProps<DatedListItem>, 'refreshControl'> & {
  datedItems: DatedListSection[];
  /** Shown above the list, and scrolls with it. */
  header?: ReactElement;
  /** Whether the heading of the day stays visible above its rows. */
  hasStickyDays?: boolean;
  /** Shown if the list is empty. */
  placeholder?: ReactElement;
};

/** A scrolling screen of purchases, payments or statements, grouped by day. */
export function DatedTransactionsList({
  datedItems,
  header,
  hasStickyDays = true,
  placeholder,
  ...list
}: DatedTransactionsListProps) {
  const isLoading = useIsBusyWith(
    getLoanDetails,
    getPaymentOptions,
    getStatementDetails,
    getStatementDetailsV2,
    getTransactionDetails,
  );
  return (
    <LongSectionList
      {...list}
      contentContainerStyle={styles.content}
      initialNumToRender={12}
      ItemSeparatorComponent={TavuDivider}
      ListEmptyComponent={placeholder}
      ListHeaderComponent={header}
      renderItem={({item}) => <DatedRow isLoading={isLoading} item={item} />}
      renderSectionHeader={({section: {date, title}}) => (
        <>
          {title && (
            <View style={styles.title}>
              <SectionTitleWithCTA title={title} />
            </View>
          )}
          <Text aria-level={3} role="heading" style={styles.day}>
            {date}
          </Text>
        </>
      )}
      sections={datedItems.map(({items, ...section}) => ({...section, data: items}))}
      stickySectionHeadersEnabled={hasStickyDays}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: colors.background},
  content: {flexGrow: 1, paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing3x},
  title: {marginTop: spacing.spacing3x},
  // Extends the heading of a day to the screen's edges.
  day: {
    ...textStyles.bold,
    marginHorizontal: -spacing.gutter,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    backgroundColor: customColors.ueBackgroundColor,
  },
});
