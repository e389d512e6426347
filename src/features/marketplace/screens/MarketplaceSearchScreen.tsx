import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {PillSelector} from '#/components/fields/PillSelector';
import {SearchBar} from '#/components/fields/SearchBar';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {readWords} from '#/localisation/typedText';
import {spacing} from '#/theme/theme';
import {ListEnd} from '../components/ListEnd';
import {SearchItemLoadingIndicator} from '../components/loadingIndicators';
import {MarketplaceItemList} from '../components/MarketplaceItemList';
import {
  clearMarketplaceSearchItems,
  getMarketplaceSearchItems,
  removeSelectedCategoryId,
} from '../homeActions';
import {usePagedList} from '../usePagedList';
import {useReportedItems} from '../useReportedItems';

const SEARCH_DELAY_MS = 250;
/** A search text that matches every product. */
const MATCH_ALL = ' ';

interface Query {
  search: string;
  /** The uuids of the categories to search in. */
  categories: string[];
}

export function MarketplaceSearchScreen() {
  const {
    searchScreenItems: items,
    searchScreenLoading: isLoading,
    searchScreenError: error,
    searchScreenCategories: categories,
    selectedCategoryUuid,
  } = useSelector(({marketplaceHome}: RootState) => marketplaceHome);
  const [words, setWords] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const dispatch = useDispatch();
  const {query, start, loadMore, retry, stop} = usePagedList<Query>({
    length: items.length,
    isLoading,
    request: (filter, page) =>
      dispatch(getMarketplaceSearchItems({source: 'PRODUCTS', filter, page})),
  });

  function search(newQuery: Query) {
    clearTimeout(pause.current);
    dispatch(clearMarketplaceSearchItems());
    start(newQuery);
  }

  useEffectWhen(selectedCategoryUuid, uuids =>
    search({search: MATCH_ALL, categories: uuids.split(',')}),
  );

  useEffect(
    () => () => {
      clearTimeout(pause.current);
      dispatch(clearMarketplaceSearchItems());
      dispatch(removeSelectedCategoryId());
    },
    [dispatch],
  );

  function changeWords(newWords: string) {
    setWords(newWords);
    clearTimeout(pause.current);
    if (newWords) {
      pause.current = setTimeout(
        () =>
          search({search: readWords(newWords) || MATCH_ALL, categories: query?.categories ?? []}),
        SEARCH_DELAY_MS,
      );
    } else {
      dispatch(clearMarketplaceSearchItems());
      stop();
    }
  }

  function changeCategory(index: number) {
    const category = categories[index - 1];
    search({search: readWords(words) || MATCH_ALL, categories: category ? [category.uuid] : []});
  }

  const reportedList = {
    item_list_id: `mktp_search|cats:[${query?.categories}]|search:${query?.search}`,
    item_list_name: query?.search,
    item_list_source: 'marketplace_db|PRODUCTS',
    item_list_location: 'MarketplaceSearchScreen',
  };
  const itemsProps = useReportedItems(reportedList, items, {itemVisiblePercentThreshold: 90});

  return (
    <SafeScreen>
      <View style={styles.content}>
        <ScreenTitle style={styles.unseen}>{translate('search_title')}</ScreenTitle>
        <View style={styles.controls}>
          <SearchBar
            onChange={changeWords}
            placeholder={translate('marketplace_search_bar_placeholder')}
            words={words}
          />
          {query && (
            <PillSelector
              onPillPress={(_, index) => changeCategory(index)}
              pillTexts={categories.map(({name}) => name)}
              selectedIndex={categories.findIndex(({uuid}) => uuid === query.categories[0]) + 1}
              viewAllTextKey="search_category_all"
            />
          )}
        </View>
        {query && (
          <MarketplaceItemList
            {...itemsProps}
            // Mount a new list for each query, so that its results start at the top.
            key={JSON.stringify(query)}
            ListFooterComponent={
              <ListEnd
                emptyState={{
                  description: translate('search_screen_not_found_subtitle'),
                  title: translate('search_screen_not_found_title', {0: query.search.trim()}),
                }}
                error={error}
                isEmpty={items.length === 0}
                isLoading={isLoading}
                onRetry={retry}
              >
                <SearchItemLoadingIndicator />
                <SearchItemLoadingIndicator />
                <SearchItemLoadingIndicator />
              </ListEnd>
            }
            onEndReached={loadMore}
          />
        )}
      </View>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  controls: {
    paddingHorizontal: spacing.gutter,
    paddingBottom: spacing.spacing1x,
    gap: spacing.spacingHalfx,
  },
  // Only for screen readers. Other users recognise the search by its field.
  unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden'},
});
