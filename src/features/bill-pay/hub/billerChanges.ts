import * as api from '#/api/billPay';
import {requireAnswer, requireMembers} from '#/api/requests';
import {put} from '#/core/effects';
import type {Kind} from '#/credit/under-way/undertake';
import {namePayee} from '../selectors';
import {updateBillersToRemind} from './actions';
import {openHub} from './openBill';

/** Billers that are to be kept, or no longer: those have the fact `isDeleted`. */
export const billerChanges: Kind = {
  name: 'biller',
  *find({subject, facts}) {
    const answer = yield* requireAnswer(api.getBillPayHubReminders);
    const {billerProductsToRemind} = requireMembers(answer, 'billerProductsToRemind');
    yield* put(updateBillersToRemind(billerProductsToRemind));
    const isKept = billerProductsToRemind.some(
      ({accountId, billerProduct}) => namePayee(billerProduct.title, accountId) === subject,
    );
    return isKept !== Boolean(facts?.isDeleted) || undefined;
  },
  open: openHub,
  openText: 'bill_pay_hub_tab_title',
};
