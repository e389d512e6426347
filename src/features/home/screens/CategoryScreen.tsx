import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {PillSelector} from '#/components/fields/PillSelector';
import {NoProducts} from '#/components/products/NoProducts';
import {ProductsListView} from '#/components/products/ProductsListView';
import type {ProductModel} from '#/components/products/sectionModel';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {setMarketPlaceDeepLinkParameters} from '#/features/marketplace/actions';
import {spacing} from '#/theme/theme';
import {openSectionProduct} from '../components/sections/openCard';
import {ProductsGridView} from '../components/sections/ProductsGridView';
import {showCardTooltip} from '../components/showCardTooltip';
import {getSelectedCategoryProducts} from '../selectors';
import {filterByCategory} from './filterByCategory';

type CategoryScreenProps = {route: {params?: RouteParams['CategoryScreen']}};

export function CategoryScreen({route: {params}}: CategoryScreenProps) {
  const section = useSelector(({homeScreen}: RootState) => homeScreen.selectedAppSection);
  const products = useSelector(getSelectedCategoryProducts);
  const chosenCategory = useSelector(
    ({marketplace}: RootState) => marketplace.selectedMarketPlaceCategory,
  );
  const dispatch = useDispatch();

  const {pillTexts, selectedIndex, shownProducts} = filterByCategory(
    products,
    section?.showPillSelector,
    chosenCategory,
  );

  function open(product: ProductModel) {
    const {disabled, merchantName, title} = product;
    dispatch(
      emitAnalyticEventAction({
        name: 'CATEGORY_SCREEN_CLICK',
        params: {
          sectionName: section?.title ?? '',
          productName: title,
          categoryProductDisplayType: section?.categoryProductDisplayType ?? '',
        },
      }),
    );
    if (disabled) {
      showCardTooltip(merchantName || title || '');
    } else {
      openSectionProduct(section, product, params?.title ?? '');
    }
  }

  return (
    <SafeScreen>
      {section?.showPillSelector && (
        <View style={styles.pills}>
          <PillSelector
            onPillPress={text => dispatch(setMarketPlaceDeepLinkParameters(text))}
            pillTexts={pillTexts}
            selectedIndex={selectedIndex}
            viewAllTextKey="marketplace_caregory_all"
          />
        </View>
      )}
      {products.length === 0 ? (
        <NoProducts />
      ) : section?.categoryProductDisplayType === 'ROW' ? (
        <ProductsListView onProductPress={open} products={shownProducts} />
      ) : (
        <ProductsGridView cardItems={shownProducts} onCardClick={open} />
      )}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  pills: {marginHorizontal: spacing.homeScreenPadding},
});
