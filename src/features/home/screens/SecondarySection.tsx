import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {Product} from '#/api/types/home';
import {SafeAreaViewWithToast} from '#/components/messages/SafeAreaViewWithToast';
import type {ScreenToast} from '#/components/messages/toastMessage';
import {CardDestinations} from '#/components/products/CardDestinations';
import {labelOf} from '#/components/products/cardItem';
import {NoProducts} from '#/components/products/NoProducts';
import {ProductsListView} from '#/components/products/ProductsListView';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {colors} from '#/theme/theme';
import {refusePayNow, TOAST_DELAY_MS} from '../components/refusePayNow';
import {openProductOf} from '../components/sections/openCard';
import {ProductsGridView} from '../components/sections/ProductsGridView';

/** The further list behind the link beside a section's title. */
export function SecondarySection() {
  const section = useSelector(({homeScreen}: RootState) => homeScreen.selectedSecondarySection);
  const [toast, setToast] = useState<ScreenToast | null>(null);
  const dispatch = useDispatch();

  function open(product: Product) {
    if (product.disabled) {
      setToast(refusePayNow(labelOf(product)));
      return;
    }
    dispatch(
      emitAnalyticEventAction({
        name: 'SECONDARY_SECTION_PRODUCT_CLICK',
        params: {productName: product.title},
      }),
    );
    openProductOf(section, product);
  }

  return (
    <SafeAreaViewWithToast style={styles.screen} toast={toast} toastCustomDelay={TOAST_DELAY_MS}>
      <CardDestinations>
        {!section?.products?.length ? (
          <NoProducts />
        ) : section.displayType === 'INDIVIDUAL_PRODUCTS' ? (
          <ProductsGridView cardItems={section.products} onCardClick={open} />
        ) : (
          <ProductsListView onProductPress={open} products={section.products} showSubtitle />
        )}
      </CardDestinations>
    </SafeAreaViewWithToast>
  );
}

const styles = StyleSheet.create({screen: {backgroundColor: colors.background}});
