import {emitAnalyticEventAction} from '#/core/analytics';
import {all, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import * as actions from './actions';
import {orders} from './orders';
import type {OrderToReport} from './reducer';
import {describeProduct, reportInteraction} from './reportProduct';

/**
 * Finds the uuid of an ordered product. Reads it from the pending operations, because they survive a restart
 * of the app.
 */
const findProductUuid = ({pendingOperations}: RootState, cartId: string) =>
  pendingOperations.find(({id, kind}) => kind === orders.name && id === cartId)?.data?.productUuid;

const describeOrder = ({product, totals}: OrderToReport, displayId?: number) => ({
  ...describeProduct(product),
  transaction_id: displayId?.toString(),
  // `shipping` and `tax` are in cents, but `value` is in pesos.
  shipping: totals?.shippingTotal,
  tax: totals?.taxTotal,
});

/** Reports an order to analytics. Repeated calls for the same order are ignored. */
function* reportOrder(cartId: string, displayId?: number) {
  const order = yield* select(({marketplace}: RootState) => marketplace.orders[cartId]);
  const productUuid = order?.product.uuid ?? (yield* select(findProductUuid, cartId));
  if (order === null || !productUuid) {
    return;
  }
  yield* put(actions.reportedOrder(cartId));
  const params = order ? describeOrder(order, displayId) : {items: [{item_id: productUuid}]};
  yield* put(emitAnalyticEventAction({name: 'PURCHASE', params}));
  reportInteraction('Purchase', productUuid);
}

export function* orderReports() {
  yield* all([
    takeEvery(actions.placedOrder, ({payload}) => reportOrder(payload.cartId, payload.displayId)),
    takeEvery(actions.foundOrder, ({payload}) => reportOrder(payload)),
  ]);
}
