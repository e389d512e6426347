import {isNotFound} from '#/api/errors';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {requireResponse} from '#/api/requests';
import {put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {getLoanDetails} from '#/credit/actions';
import type {OperationKind} from '#/credit/pending-operations/operations';
import * as actions from './actions';

/** Orders in the marketplace. Their `id` is the cart's id, their `subject` the id of the product variant. */
export const orders: OperationKind = {
  name: 'order',
  *fetchStatus({id: cartId}) {
    try {
      const {order} = yield* requireResponse(MarketplaceApiClient.orders.retrieveByCartId, cartId);
      if (!order) {
        return 'unclear';
      }
    } catch (error) {
      if (isNotFound(error)) {
        return 'notFound';
      }
      throw error;
    }
    yield* put(actions.foundOrder(cartId));
    return 'succeeded';
  },
  open({data}, hasSucceeded) {
    if (hasSucceeded && data?.loanUuid) {
      storeReference.dispatch(getLoanDetails(data.loanUuid));
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  isIdempotent: true,
};
