import {
  emitAnalyticEventAction,
  emitMarketplaceInteractionEventAction,
  type MarketplaceInteraction,
} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import type {ProductTotalBreakdown, SelectedProduct} from './actions';
import {getMarketplace, getShopperUuid} from './selectors';
import {mapMarketplaceProductToAnalyticsItem} from './utilities';

const getSelectedProduct = () => getMarketplace(storeReference.getState()).selectedProduct;

/** Describes a product for analytics. */
function describeProduct(product: SelectedProduct) {
  const item = mapMarketplaceProductToAnalyticsItem(product);
  return {currency: 'MXN', value: item.price, items: [item]};
}

/** Reports to analytics that the user has viewed the selected product or started to buy it. */
export function reportProduct(name: 'VIEW_ITEM' | 'BEGIN_CHECKOUT') {
  const product = getSelectedProduct();
  if (product) {
    storeReference.dispatch(emitAnalyticEventAction({name, params: describeProduct(product)}));
  }
}

/** Reports an interaction with a product to the service that makes recommendations. */
export function reportInteraction(
  eventType: MarketplaceInteraction['eventType'],
  itemId = getSelectedProduct()?.uuid,
) {
  const state = storeReference.getState();
  if (itemId) {
    storeReference.dispatch(
      emitMarketplaceInteractionEventAction({
        eventType,
        userId: getShopperUuid(state),
        itemId,
        impressions: getMarketplace(state).productImpressions,
      }),
    );
  }
}

/** Reports an order to analytics. `orderNumber` is undefined if the response to the order was lost. */
export function reportPurchase(
  product: SelectedProduct,
  totals: ProductTotalBreakdown | null,
  orderNumber?: number,
) {
  const params = {
    ...describeProduct(product),
    transaction_id: orderNumber?.toString(),
    // `shipping` and `tax` are in cents, but `value` is in pesos.
    shipping: totals?.shippingTotal,
    tax: totals?.taxTotal,
  };
  storeReference.dispatch(emitAnalyticEventAction({name: 'PURCHASE', params}));
  reportInteraction('Purchase', product.uuid);
}
