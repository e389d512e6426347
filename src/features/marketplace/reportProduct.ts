import {
  emitAnalyticEventAction,
  emitMarketplaceInteractionEventAction,
  type MarketplaceInteraction,
} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import type {SelectedProduct} from './actions';
import {getMarketplace, getShopperUuid} from './selectors';
import {mapMarketplaceProductToAnalyticsItem} from './utilities';

const getSelectedProduct = () => getMarketplace(storeReference.getState()).selectedProduct;

/** A product, as analytics takes it. */
export function describeProduct(product: SelectedProduct) {
  const item = mapMarketplaceProductToAnalyticsItem(product);
  return {currency: 'MXN', value: item.price, items: [item]};
}

/** Reports a step towards buying the selected product. Without one it reports nothing. */
export function reportProduct(name: 'VIEW_ITEM' | 'BEGIN_CHECKOUT') {
  const product = getSelectedProduct();
  if (product) {
    storeReference.dispatch(emitAnalyticEventAction({name, params: describeProduct(product)}));
  }
}

/** Tells the service that makes recommendations what became of a product. */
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
