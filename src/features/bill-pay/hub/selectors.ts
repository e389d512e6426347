import type {BillToPay} from '#/api/types/billPay';
import {isChanged} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';
import {getPayeeKey} from '../selectors';

export const getBillPayHub = ({billPayHub}: RootState) => billPayHub;

/** Whether a bill may have been paid since the bills were fetched. */
export const getMayBePaid = (
  state: RootState,
  {billerProductToRemind: {accountId, billerProduct}}: BillToPay,
): boolean =>
  isChanged(state, 'bills') &&
  state.billPayHub.confirmedPayees.includes(getPayeeKey(billerProduct.product.title, accountId));

export const isBillPayHubActive = (state: RootState): boolean =>
  isExperimentOn(state, 'bill_pay_hub');
