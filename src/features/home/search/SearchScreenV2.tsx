import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {Product, SearchType} from '#/api/types/home';
import {PillSelector} from '#/components/fields/PillSelector';
import {SearchBar} from '#/components/fields/SearchBar';
import {EmptyState} from '#/components/messages/EmptyState';
import {ProductsListView} from '#/components/products/ProductsListView';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {navigateToSearchableProductAction} from '#/features/marketplace/actions';
import {MarketplaceProductsListView} from '#/features/marketplace/entry/MarketplaceProductsListView';
import {translate} from '#/localisation/i18n';
import {readWords} from '#/localisation/typedText';
import {isExperimentOn} from '#/session/experiments';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {spacing} from '#/theme/theme';
import {
  getPlaceholderProducts,
  type PlaceholderProduct,
} from '../components/getPlaceholderProducts';
import {CardGridSection} from '../components/sections/CardGridSection';
import {getSearch, getSearchAfterPause, resetSearchResult} from './actions';
import {MAX_TOP_MERCHANTS} from './reducer';
import {SearchLoadingContainer} from './SearchLoadingContainer';

/** The type of results that each pill selects, in the order of the pills. */
const SEARCH_TYPES: SearchType[] = ['ALL', 'MERCHANT', 'BILLER', 'MARKETPLACE'];
const PRODUCTS_PILL = SEARCH_TYPES.indexOf('MARKETPLACE');
const MIN_LENGTH_NOT_FOUND = 2;

type SearchEventName = 'SEARCH_BAR_CLEARED' | 'SEARCH_PRODUCT_NOT_FOUND' | 'SEARCH_RESULT_CLICK';

const createRequest = (searchString: string, category: number) => ({
  searchString,
  searchTypes: [SEARCH_TYPES[category] ?? 'ALL'],
  pageNumber: 0,
});
const TOP_MERCHANTS = createRequest('', 0);

export function SearchScreenV2() {
  const {errorMessage, intentId, isLoading, openingUuid, result, topMerchants} = useSelector(
    ({search}: RootState) => search,
  );
  const hasMarketplace = useSelector((state: RootState) => isExperimentOn(state, 'marketplace'));
  const [text, setText] = useState('');
  const [category, setCategory] = useState(0);
  const dispatch = useDispatch();
  const query = readWords(text);

  useEffect(() => {
    dispatch(getSearch(TOP_MERCHANTS));
    return () => {
      dispatch(resetSearchResult());
    };
  }, [dispatch]);

  const report = (name: SearchEventName, searchString = query) =>
    dispatch(
      emitAnalyticEventAction({
        name,
        params: {
          searchString,
          category: String(category),
          intentId: searchString && intentId,
        },
      }),
    );

  const isNotFound =
    query.length >= MIN_LENGTH_NOT_FOUND && !isLoading && !errorMessage && result.length === 0;
  useEffectWhen(isNotFound, () => report('SEARCH_PRODUCT_NOT_FOUND'));

  function changeText(newText: string) {
    const newQuery = readWords(newText);
    setText(newText);
    if (newQuery === query) {
      return;
    }
    if (newQuery) {
      dispatch(getSearchAfterPause(createRequest(newQuery, category)));
      return;
    }
    report('SEARCH_BAR_CLEARED', '');
    dispatch(resetSearchResult());
    if (!topMerchants) {
      dispatch(getSearch(TOP_MERCHANTS));
    }
  }

  function changeCategory(newCategory: number) {
    setCategory(newCategory);
    if (query) {
      dispatch(getSearchAfterPause(createRequest(query, newCategory)));
    }
  }

  function open(product: Product) {
    report('SEARCH_RESULT_CLICK');
    dispatch(navigateToSearchableProductAction(product));
  }

  function renderContent() {
    if (errorMessage && (query || !topMerchants)) {
      return (
        <EmptyState
          actionText={translate('ui_retry')}
          drawing={<ErrorIllustration height={128} width={160} />}
          isAnnounced
          onAction={() =>
            dispatch(getSearch(query ? createRequest(query, category) : TOP_MERCHANTS))
          }
          title={errorMessage}
        />
      );
    }
    if (!query) {
      return (
        topMerchants?.length !== 0 && (
          <ScrollView keyboardShouldPersistTaps="handled">
            <RepaymentHeader
              customStyle={styles.heading}
              title={translate('top_merchants_title')}
            />
            <CardGridSection<Product | PlaceholderProduct>
              addHomeScreenPadding
              cardItems={topMerchants ?? getPlaceholderProducts(MAX_TOP_MERCHANTS)}
              onCardClick={item => 'isPlaceHolder' in item || open(item)}
            />
          </ScrollView>
        )
      );
    }
    if (result.length > 0 && category === PRODUCTS_PILL) {
      return (
        <MarketplaceProductsListView
          isMarketplace={false}
          onProductPress={open}
          products={result}
        />
      );
    }
    if (result.length > 0) {
      return (
        <ProductsListView
          onProductPress={open}
          openingUuid={openingUuid}
          products={result}
          showSubtitle
        />
      );
    }
    if (isLoading) {
      return <SearchLoadingContainer />;
    }
    return (
      isNotFound && (
        <EmptyState
          description={translate('search_screen_not_found_subtitle')}
          isAnnounced
          title={translate('search_screen_not_found_title', {0: query})}
        />
      )
    );
  }

  return (
    <SafeScreen>
      <View style={styles.content}>
        <ScreenTitle style={styles.screenReaderOnly}>{translate('search_title')}</ScreenTitle>
        <View style={styles.controls}>
          <SearchBar
            onChange={changeText}
            placeholder={translate('search_bar_v2_placeholder')}
            words={text}
          />
          <PillSelector
            onPillPress={(_, index) => changeCategory(index)}
            pillTexts={[
              translate('search_category_stores'),
              translate('search_category_services'),
              ...(hasMarketplace ? [translate('search_category_products')] : []),
            ]}
            selectedIndex={category}
            viewAllTextKey="search_category_all"
          />
        </View>
        {renderContent()}
      </View>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  controls: {
    paddingHorizontal: spacing.homeScreenPadding,
    paddingBottom: spacing.spacing1x,
    gap: spacing.spacingHalfx,
  },
  // The title is only for screen readers. Other users see the search field instead.
  screenReaderOnly: {position: 'absolute', width: 1, height: 1, overflow: 'hidden'},
  heading: {
    paddingHorizontal: spacing.homeScreenPadding,
    paddingVertical: spacing.spacing2x,
  },
});
