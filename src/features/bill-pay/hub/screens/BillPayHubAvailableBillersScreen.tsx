import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AvailableBiller} from '#/api/types/billPay';
import {LongSectionList} from '#/components/lists/LongList';
import {NoProducts} from '#/components/products/NoProducts';
import {ProductRow} from '#/components/products/ProductsListView';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {navigate} from '#/core/navigation';
import {useFailure} from '#/core/useIsFetching';
import {colors, spacing} from '#/theme/theme';
import {getBillPayHubAvailableBillers, updateSelectedBiller} from '../actions';
import {getBillPayHub} from '../selectors';

const ROW_HEIGHTS = Array(8).fill(56);

interface BillerGroup {
  title: string;
  data: AvailableBiller[];
}

/** Groups billers by category. The categories are in the order in which they first appear in the list. */
function groupBillersByCategory(billers: AvailableBiller[]): BillerGroup[] {
  const groups = new Map<string, AvailableBiller[]>();
  for (const biller of billers) {
    const {displayName} = biller.category;
    groups.set(displayName, [...(groups.get(displayName) ?? []), biller]);
  }
  return [...groups].map(([title, data]) => ({title, data}));
}

/** The billers that the user can save to be reminded of their bills. */
export function BillPayHubAvailableBillersScreen() {
  const {availableBillerProducts: billers} = useSelector(getBillPayHub);
  const failure = useFailure('availableBillers');
  const dispatch = useDispatch();

  const load = () => dispatch(getBillPayHubAvailableBillers());
  useOnOpening(() => billers ?? load());

  function selectBiller(biller: AvailableBiller) {
    dispatch(updateSelectedBiller(biller));
    navigate({routeName: 'BillPayHubAddBiller'});
  }

  if (billers) {
    return (
      <LongSectionList
        contentContainerStyle={styles.list}
        initialNumToRender={12}
        keyExtractor={biller => biller.uuid}
        ListEmptyComponent={NoProducts}
        renderItem={({item}) => (
          <ProductRow
            onPress={() => selectBiller(item)}
            product={{...item, icon: item.thumbnail}}
          />
        )}
        renderSectionHeader={({section}) => (
          <RepaymentHeader customStyle={styles.category} title={section.title} />
        )}
        sections={groupBillersByCategory(billers)}
        stickySectionHeadersEnabled={false}
        style={styles.screen}
      />
    );
  }
  return <PlaceholderScreen failure={failure} heights={ROW_HEIGHTS} onRetry={load} />;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  list: {flexGrow: 1, paddingBottom: spacing.spacing3x},
  category: {padding: spacing.gutter, paddingBottom: spacing.spacing1x},
});
