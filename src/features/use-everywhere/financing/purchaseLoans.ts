import {NoResponseError} from '#/api/errors';
import {requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '#/credit/pending-operations/operationKinds';
import {addFinancedPurchases} from '../actions';
import {isFinancingAction} from './useGetCta';

/**
 * Loans for purchases. Each loan is identified by the uuid of its first purchase, because some loans can't be
 * fetched by the id with which they are confirmed.
 */
export const purchaseLoans: OperationKind = {
  name: 'purchaseLoan',
  title: 'use_everywhere_plan_selection_header',
  isDescribedByLoan: true,
  *fetchStatus({id}) {
    const {cta} = yield* requireResponse(api.getTransactionDetails, id);
    if (cta?.type === 'GO_TO_LOAN_DETAILS') {
      yield* put(addFinancedPurchases([id]));
      return true;
    }
    // Only a purchase that can still be financed certainly has no loan.
    if (!isFinancingAction(cta)) {
      throw new NoResponseError();
    }
  },
  open: () => navigate({routeName: 'UseEverywhere'}),
  openText: 'use_everywhere_physical_finalize',
  isIdempotent: true,
};
