import type {Product} from '#/api/types/home';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {updateSelectedProduct} from '#/features/bill-pay/actions';
import {setSelectedProduct} from '#/features/marketplace/actions';
import {goToMerchantWebview} from './openMerchant';

/** Whether the merchant sells the product on its own website. */
const hasOwnShop = ({isMarketplace, ott, url}: Product): boolean =>
  !isMarketplace && Boolean(ott || url);

/** Opens the screen on which the user can pay a bill. */
export function* openBill(product: Product, title = product.title): SagaGenerator<void> {
  yield* put(updateSelectedProduct(product));
  navigateByName('BillPayment', {title});
}

/**
 * Opens the screen on which the user can buy a product or, if it is a bill, pay it. `productUrl` is the page
 * to open on the merchant's website.
 */
export function* openProduct(product: Product, productUrl?: string): SagaGenerator<void> {
  if (hasOwnShop(product)) {
    yield* call(goToMerchantWebview, product, productUrl);
  } else if (product.isMarketplace) {
    const {priceProperties, title: name, url, uuid} = product;
    const {discounts, price} = priceProperties ?? {};
    yield* put(setSelectedProduct({uuid, url: url ?? '', name, price, discounts}));
    navigateByName('MarketplaceProductPage');
  } else {
    yield* call(openBill, product);
  }
}
