import {
  emitAnalyticEventAction,
  emitMarketplaceInteractionEventAction,
  type MarketplaceInteraction,
} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {getMarketplace, getShopperUuid} from './selectors';
import {mapMarketplaceProductToAnalyticsItem} from './utilities';

/** Reports a step from looking at the selected product to having bought it. Without one it reports nothing. */
export function reportProduct(
  name: 'VIEW_ITEM' | 'BEGIN_CHECKOUT' | 'PURCHASE',
  details?: Record<string, unknown>,
) {
  const {selectedProduct} = getMarketplace(storeReference.getState());
  if (selectedProduct) {
    const item = mapMarketplaceProductToAnalyticsItem(selectedProduct);
    const params = {currency: 'MXN', value: item.price, ...details, items: [item]};
    storeReference.dispatch(emitAnalyticEventAction({name, params}));
  }
}

/** Tells the recommendation service what the user did with the selected product. */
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
