import type {SectionModel} from '#/components/products/sectionModel';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate, navigateByName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {updateSelectedCategory} from '#/features/bill-pay/actions';
import {goToMerchantView, goToProduct} from '#/features/in-store/ott/actions';
import {updateSelectedMenu} from '../../actions';
import type {SectionItem} from './describeSection';

const {dispatch} = storeReference;

/** Opens what a card of the online view stands for: a menu, a category or a product. */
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
    dispatch(
      emitAnalyticEventAction({
        name: 'HOME_SCREEN_PRODUCT_CLICK',
        params: {
          sectionName: section.title ?? '',
          productName: item.title ?? '',
          categoryProductDisplayType: section.categoryProductDisplayType ?? '',
          sectionDisplayType: section.sectionDisplayType,
        },
      }),
    );
    dispatch(goToProduct({product: item, navigationTitle: item.title}));
  }
}

/** The same for the in-store view. The item's own `inStore` takes precedence. */
export const openInStoreCard = (item: SectionItem) =>
  dispatch(goToMerchantView({inStore: true, ...item}));
