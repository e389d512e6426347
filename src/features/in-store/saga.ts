import type {PayloadAction} from '@reduxjs/toolkit';
import {ApiError} from '#/api/errors';
import {saveRecentlyVisitedProduct} from '#/api/home';
import {apiSaga} from '#/api/requests';
import type {Product} from '#/api/types/home';
import {emitAnalyticEventAction} from '#/core/analytics';
import {all, call, put, select, takeEvery} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {updateSelectedProduct} from '#/features/bill-pay/actions';
import {getIndividualSection} from '#/features/home/actions';
import {setSelectedProduct} from '#/features/marketplace/actions';
import * as actions from './actions';

const getRecentlyVisitedSection = ({billPayment}: RootState) =>
  billPayment.appSections.find(({section}) => section.sectionType === 'RECENTLY_VISITED');

/** Tells the back end of a visit, and fetches the section that lists the latest ones. */
function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    const section = yield* select(getRecentlyVisitedSection);
    if (section) {
      yield* put(getIndividualSection(section.number));
    }
  } catch (error) {
    // The person has nothing to do with it.
    if (error instanceof ApiError) {
      console.warn(error.getMessage());
    } else {
      reportError(error);
    }
  }
}

/** A record with a price names its merchant apart from what is sold. */
const nameOf = (product: Partial<Product>): string =>
  ('priceProperties' in product && product.merchantName) || product.title || '';

const getHasPaymentWarning = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.paymentWarning);

/** Makes the merchant the one of a new purchase. Who has a payment due is led to it instead. */
function* openMerchant(product: Partial<Product>, params: {inStore?: boolean}) {
  const merchantName = nameOf(product);
  yield* put(actions.setMerchantUuid(product.merchantUuid ?? ''));
  yield* put(
    actions.updateMerchantDetails({
      merchantName,
      url: product.url ?? '',
      isOTT: product.ott ?? false,
      icon: product.icon,
      mobileInjectionParameters: product.mobileInjectionParameters,
    }),
  );
  yield* put(emitAnalyticEventAction({name: 'MERCHANT_SELECTED', params: {merchantName}}));
  if (yield* select(getHasPaymentWarning)) {
    navigateByName('Repayment');
  } else {
    navigateByName('MerchantIntegration', {title: merchantName, ...params});
  }
}

function* goToMerchant({payload}: PayloadAction<actions.MerchantToOpen>) {
  yield* call(openMerchant, payload, {inStore: payload.inStore});
  if (!payload.inStore && payload.uuid) {
    yield* call(createRecentlyVisitedProduct, payload.uuid);
  }
}

export function* goToMerchantWebview(product: Product) {
  yield* call(openMerchant, product, {});
  yield* call(createRecentlyVisitedProduct, product.uuid);
}

function* navigateToProduct({
  payload: {navigationTitle, product},
}: ReturnType<typeof actions.goToProduct>) {
  const {isMarketplace, priceProperties, title, url, uuid} = product;
  if (url && !isMarketplace) {
    yield* call(goToMerchantWebview, product);
    return;
  }
  if (url) {
    const {discounts, price} = priceProperties ?? {};
    yield* put(setSelectedProduct({uuid, url, name: title, price, discounts}));
    navigateByName('MarketplaceProductPage');
  } else {
    yield* put(updateSelectedProduct(product));
    navigateByName('BillPayment', {title: navigationTitle ?? title});
  }
  yield* call(createRecentlyVisitedProduct, uuid);
}

export function* ottSaga() {
  yield* all([
    takeEvery(actions.goToMerchantView, goToMerchant),
    takeEvery(actions.goToProduct, navigateToProduct),
  ]);
}
