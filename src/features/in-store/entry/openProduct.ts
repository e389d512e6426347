import type {Product} from '#/api/types/home';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {updateSelectedProduct} from '#/features/bill-pay/actions';
import {setSelectedProduct} from '#/features/marketplace/actions';
import {goToMerchantWebview} from './openMerchant';

/** Whether a merchant sells the product on pages of its own. */
const hasOwnShop = ({isMarketplace, ott, url}: Product): boolean =>
  !isMarketplace && Boolean(ott || url);

interface Opening {
  /** The title of the screen that opens, where it isn't the product's own. */
  title?: string;
  /** The page of the merchant's shop to begin with. */
  productUrl?: string;
}

/** Opens the place where a product is sold: the marketplace, a merchant's shop, or a biller. */
export function* openProduct(
  product: Product,
  {title, productUrl}: Opening = {},
): SagaGenerator<void> {
  if (hasOwnShop(product)) {
    yield* call(goToMerchantWebview, product, productUrl);
  } else if (product.isMarketplace) {
    const {priceProperties, title: name, url, uuid} = product;
    const {discounts, price} = priceProperties ?? {};
    yield* put(setSelectedProduct({uuid, url: url ?? '', name, price, discounts}));
    navigateByName('MarketplaceProductPage');
  } else {
    yield* put(updateSelectedProduct(product));
    navigateByName('BillPayment', {title: title ?? product.title});
  }
}
