import type {BillToPay} from '#/api/types/billPay';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {gotCreateBillResponse, updateAccountNumber, updateSelectedProduct} from '../actions';
import {updateBillPayHubDetails, updateSelectedBillToPay} from './actions';

const {dispatch} = storeReference;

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

/** Opens the payment of a due bill, or the details of a bill that isn't due. */
export function openBill(billToPay: BillToPay) {
  if (billToPay.status === 'CREATED') {
    payBill(billToPay);
  } else {
    showBill(billToPay);
  }
}

export const openAvailableBillers = () => navigate({routeName: 'BillPayHubAvailableProducts'});
