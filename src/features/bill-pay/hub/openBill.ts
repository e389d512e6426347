import type {BillToPay} from '#/api/types/billPay';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {gotCreateBillResponse, updateSelectedProduct} from '../actions';
import {updateBillPayHubDetails, updateSelectedBillToPay} from './actions';

const {dispatch} = storeReference;

function payBill(billToPay: BillToPay) {
  const {billerProduct} = billToPay.billerProductToRemind;
  dispatch(updateSelectedBillToPay(billToPay));
  dispatch(updateSelectedProduct(billerProduct.product));
  // Must come after selecting the product, which clears the bill.
  dispatch(gotCreateBillResponse(billToPay.bill));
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

/** If a bill is due, opens its payment, at the step for the amount. Otherwise shows its details. */
export const openBill = (billToPay: BillToPay) =>
  billToPay.status === 'CREATED' ? payBill(billToPay) : showBill(billToPay);

export const openHub = () => navigate({routeName: 'BillPayHub'});

export const openAvailableBillers = () => navigate({routeName: 'BillPayHubAvailableProducts'});
