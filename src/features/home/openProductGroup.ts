import type {Product} from '#/api/types/home';
import {withChildren} from '#/components/products/sectionModel';
import {call, put, type SagaGenerator} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {updateSelectedProduct} from '#/features/bill-pay/actions';
import {goToMerchantWebview} from '#/features/in-store/ott/merchantSaga';

/** Opens a merchant's shop, at a page of it if one is given, or the payment to a biller. */
export function* openProductGroup(group: Product, productUrl?: string): SagaGenerator<void> {
  if (group.ott) {
    yield* call(goToMerchantWebview, group, productUrl);
  } else {
    yield* put(updateSelectedProduct(withChildren(group)));
    navigateByName('BillPayment', {title: group.title});
  }
}
