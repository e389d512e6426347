import {useDispatch, useSelector} from 'react-redux';
import type {Product} from '#/api/types/home';
import {labelOf} from '#/components/products/cardItem';
import {NoProducts} from '#/components/products/NoProducts';
import {ProductsListView} from '#/components/products/ProductsListView';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {openSectionProduct} from '../components/sections/openCard';
import {ProductsGridView} from '../components/sections/ProductsGridView';
import {showCardTooltip} from '../components/showCardTooltip';

/** The full list of a section, opened by the link beside the section's title. */
export function SecondarySection() {
  const section = useSelector(({homeScreen}: RootState) => homeScreen.selectedSecondarySection);
  const dispatch = useDispatch();

  function open(product: Product) {
    if (product.disabled) {
      showCardTooltip(labelOf(product));
      return;
    }
    dispatch(
      emitAnalyticEventAction({
        name: 'SECONDARY_SECTION_PRODUCT_CLICK',
        params: {productName: product.title},
      }),
    );
    openSectionProduct(section, product);
  }

  return (
    <SafeScreen>
      {!section?.products?.length ? (
        <NoProducts />
      ) : section.displayType === 'INDIVIDUAL_PRODUCTS' ? (
        <ProductsGridView cardItems={section.products} onCardClick={open} />
      ) : (
        <ProductsListView onProductPress={open} products={section.products} showSubtitle />
      )}
    </SafeScreen>
  );
}
