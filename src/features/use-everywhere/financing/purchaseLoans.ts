import {isNotFound} from '#/api/errors';
import {requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '#/credit/pending-operations/runOperation';
import {addFinancedPurchases} from '../actions';

/**
 * Loans for purchases. Not all of them can be looked up by the id with which they are confirmed, but each
 * purchase links to its loan. So the `id` of such an operation is the uuid of its first purchase.
 */
export const purchaseLoans: OperationKind = {
  name: 'purchaseLoan',
  *fetchStatus({id}) {
    try {
      const {cta} = yield* requireResponse(api.getTransactionDetails, id);
      if (cta?.type === 'GO_TO_LOAN_DETAILS') {
        yield* put(addFinancedPurchases([id]));
        return true;
      }
    } catch (error) {
      if (isNotFound(error)) {
        return undefined;
      }
      throw error;
    }
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
  isIdempotent: true,
};
