import {requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '#/credit/pending-operations/operations';

/**
 * Loans for purchases. Each loan is identified by the uuid of its first purchase, because some loans can't be
 * fetched by the id with which they are confirmed.
 */
export const purchaseLoans: OperationKind = {
  name: 'purchaseLoan',
  *fetchStatus({id}) {
    const {cta} = yield* requireResponse(api.getTransactionDetails, id);
    if (cta?.type === 'GO_TO_LOAN_DETAILS') {
      return 'succeeded';
    }
    // While the purchase can still be financed, there is no loan for it.
    return cta?.type === 'FINANCE_USE_EVERYWHERE_TXN' ? 'notFound' : 'unclear';
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
  isIdempotent: true,
};
