import type {Product} from '#/api/types/home';
import type {SectionModel} from '#/components/products/sectionModel';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate, navigateByName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {updateSelectedCategory} from '#/features/bill-pay/actions';
import {goToMerchantView, goToProduct} from '#/features/in-store/ott/actions';
import {updateSelectedMenu} from '../../actions';
import type {SectionItem} from './describeSection';

const {dispatch} = storeReference;

/**
 * Opens a product. The products of the in-store view are bought in physical shops, unless the product's data
 * says otherwise.
 */
export const openSectionProduct = (
  view: Pick<SectionModel, 'inStore'> | null,
  product: Product,
  navigationTitle = product.title,
) =>
  dispatch(
    view?.inStore
      ? goToMerchantView({...product, inStore: product.inStore ?? true})
      : goToProduct({product, navigationTitle}),
  );

/** Opens the menu, the category or the product that a section's card stands for. */
export function openCard(item: SectionItem, section: SectionModel) {
  if ('isPlaceHolder' in item) {
    return;
  }
  if ('productCategoryUuids' in item) {
    dispatch(updateSelectedMenu({menu: item, appSection: section}));
    navigateByName('BillPaymentMenu');
  } else if ('productUuids' in item) {
    dispatch(updateSelectedCategory({uuid: item.uuid, appSection: section}));
    navigate({routeName: 'CategoryScreen', params: {title: item.name}});
  } else {
    if (!section.inStore) {
      logOnlineProductPress(item, section);
    }
    openSectionProduct(section, item);
  }
}

const logOnlineProductPress = (product: Product, section: SectionModel) =>
  dispatch(
    emitAnalyticEventAction({
      name: 'HOME_SCREEN_PRODUCT_CLICK',
      params: {
        sectionName: section.title ?? '',
        productName: product.title ?? '',
        categoryProductDisplayType: section.categoryProductDisplayType ?? '',
        sectionDisplayType: section.sectionDisplayType,
      },
    }),
  );
