import type {BillToPay} from '#/api/types/billPay';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {gotCreateBillResponse, updateAccountNumber, updateSelectedProduct} from '../actions';
import {updateBillPayHubDetails, updateSelectedBillToPay} from './actions';
import {getMayBePaid} from './selectors';

const {dispatch, getState} = storeReference;

function payBill(billToPay: BillToPay) {
  const {accountId, billerProduct} = billToPay.billerProductToRemind;
  dispatch(updateSelectedBillToPay(billToPay));
  dispatch(updateSelectedProduct(billerProduct.product));
  // Set the bill after the product, because `updateSelectedProduct` clears the bill.
  dispatch(gotCreateBillResponse(billToPay.bill));
  dispatch(updateAccountNumber(accountId));
  navigate({routeName: 'BillPayment', params: {title: billerProduct.title}});
}

function showBill(billToPay: BillToPay) {
  const {title} = billToPay.billerProductToRemind.billerProduct;
  dispatch(updateBillPayHubDetails(billToPay));
  navigate({
    routeName: 'BillPayHubDetails',
    params: {title: `${translate('bill_pay_hub_transaction')} ${title}`},
  });
}

export const openHub = () => navigate({routeName: 'BillPayHub'});

/**
 * If a bill is due, opens its payment, at the step for the amount. If it may have been paid already, opens
 * the hub, which doesn't offer to pay it. Otherwise, shows the bill's details.
 */
export function openBill(billToPay: BillToPay) {
  if (billToPay.status !== 'CREATED') {
    showBill(billToPay);
  } else if (getMayBePaid(getState(), billToPay)) {
    openHub();
  } else {
    payBill(billToPay);
  }
}

export const openAvailableBillers = () => navigate({routeName: 'BillPayHubAvailableProducts'});
