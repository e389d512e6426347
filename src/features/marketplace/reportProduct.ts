import {
  emitAnalyticEventAction,
  emitMarketplaceInteractionEventAction,
  type MarketplaceInteraction,
} from '#/core/analytics';
import type {ShopOrder} from '#/core/analyticsEvents';
import {storeReference} from '#/core/storeReference';
import {getMarketplace, getShopperUuid} from './selectors';
import {mapMarketplaceProductToAnalyticsItem} from './utilities';

/** The selected product, as analytics takes it. */
function describeProduct() {
  const {selectedProduct} = getMarketplace(storeReference.getState());
  const item = selectedProduct && mapMarketplaceProductToAnalyticsItem(selectedProduct);
  return item && {currency: 'MXN', value: item.price, items: [item]};
}

/** Reports a step towards buying the selected product. Without one it reports nothing. */
export function reportProduct(name: 'VIEW_ITEM' | 'BEGIN_CHECKOUT') {
  const params = describeProduct();
  if (params) {
    storeReference.dispatch(emitAnalyticEventAction({name, params}));
  }
}

/** Reports that the selected product was bought, by which order. */
export function reportPurchase(order: ShopOrder) {
  const product = describeProduct();
  if (product) {
    const params = {...product, ...order};
    storeReference.dispatch(emitAnalyticEventAction({name: 'PURCHASE', params}));
  }
}

/** Tells the service that makes recommendations what became of the selected product. */
export function reportInteraction(eventType: MarketplaceInteraction['eventType']) {
  const state = storeReference.getState();
  const {productImpressions, selectedProduct} = getMarketplace(state);
  if (selectedProduct) {
    storeReference.dispatch(
      emitMarketplaceInteractionEventAction({
        eventType,
        userId: getShopperUuid(state),
        itemId: selectedProduct.uuid,
        impressions: productImpressions,
      }),
    );
  }
}
