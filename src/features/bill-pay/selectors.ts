import {createSelector} from '@reduxjs/toolkit';
import type {ProductModel} from '#/components/products/sectionModel';
import type {RootState} from '#/core/state';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Whether the person has confirmed the loan, and nothing about it can be changed any more. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);

const NO_PRODUCTS: ProductModel[] = [];

/** The products of the chosen category, in the order of their section. */
export const getSelectedCategoryProducts = createSelector(
  ({billPayment}: RootState) => billPayment.selectedAppSection,
  ({billPayment}: RootState) => billPayment.selectedBillCategoryUuid,
  (section, categoryUuid): ProductModel[] => {
    const productUuids = section?.categories[categoryUuid]?.productUuids;
    return section && productUuids
      ? section.products.filter(product => productUuids.includes(product.uuid))
      : NO_PRODUCTS;
  },
);

/** The name of the chosen category, or nothing where none was chosen on the way to the bill. */
export const getSelectedCategoryName = ({billPayment}: RootState): string =>
  billPayment.selectedAppSection?.categories[billPayment.selectedBillCategoryUuid]?.name ?? '';
