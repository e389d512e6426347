import type {CommerceOrder} from '#/api/types/commerce';
import type {MarketplaceLoanDetails} from './actions';

const readDays = (days: unknown): number | undefined => Number(days) || undefined;

/**
 * Extracts the data of a marketplace order that the loan's screen shows. Throws if an essential property is
 * missing.
 */
export function readOrder(order: CommerceOrder | undefined): MarketplaceLoanDetails {
  const item = order?.items?.[0];
  const child = order?.children?.[0];
  if (!order || !item) {
    throw new Error(`Order ${order ? 'items are' : 'data is'} missing in the response`);
  }
  if (!item.title || !item.thumbnail) {
    throw new Error(`${item.title ? 'Thumbnail' : 'Title'} of the first order item is undefined`);
  }
  if (!child) {
    throw new Error('Order children are missing in the response');
  }
  if (!child.store?.name) {
    throw new Error('Store data is missing or incomplete');
  }
  const fulfillment = child.fulfillments?.[0];
  return {
    orderId: child.id,
    purchasedAt: order.created_at,
    productName: item.title,
    productImageUrl: item.thumbnail,
    storeName: child.store.name,
    fulfillmentStatus: child.fulfillment_status,
    orderStatus: child.status,
    trackingLink: fulfillment?.tracking_links?.[0]?.tracking_number,
    fulfilledBy: fulfillment?.metadata?.fulfilledBy,
    estimatedDeliveryDate: fulfillment?.estimated_delivery_date,
    deliveryCode: fulfillment?.delivery_code,
    deliveredAt: fulfillment?.delivered_at,
    minDeliveryDays: readDays(child.store.metadata?.min_delivery_days),
    maxDeliveryDays: readDays(child.store.metadata?.max_delivery_days),
  };
}
