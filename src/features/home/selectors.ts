import {createSelector} from '@reduxjs/toolkit';
import type {AppSectionNumber} from '#/api/types/home';
import type {ProductModel} from '#/components/products/sectionModel';
import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getSection = ({homeScreen}: RootState, number: AppSectionNumber) =>
  homeScreen.appSections.find(section => section.number === number);

export const getInStoreSection = ({homeScreen}: RootState, number: AppSectionNumber) =>
  homeScreen.inStoreAppSections.find(section => section.number === number);

const NO_PRODUCTS: ProductModel[] = [];

/** The products of the chosen category, in the order of their section. */
export const getSelectedCategoryProducts = createSelector(
  ({homeScreen}: RootState) => homeScreen.selectedAppSection,
  ({homeScreen}: RootState) => homeScreen.selectedCategoryUuid,
  (section, categoryUuid): ProductModel[] => {
    const productUuids = section?.categories[categoryUuid]?.productUuids;
    return section && productUuids
      ? section.products.filter(product => productUuids.includes(product.uuid))
      : NO_PRODUCTS;
  },
);

/** Whether shops in the street are part of the offer. */
export const getMayBuyInStore = (state: RootState) =>
  isExperimentOn(state, 'ott_tap_to_pay') && !isExperimentOn(state, 'wallet_tab');

/** There is a choice of views only where the online one has something to offer. */
const SECTIONS_WITHOUT_SWITCH = 3;

/** Whether the person may choose between the views. */
export const getIsSwitchShown = (state: RootState) =>
  getMayBuyInStore(state) && state.homeScreen.appSections.length > SECTIONS_WITHOUT_SWITCH;

/** Whether the switch may yet come: it then finds its place free, and moves nothing. */
export const getIsSwitchExpected = (state: RootState) => {
  const {appSectionsStructure} = state.homeScreen;
  return (
    getMayBuyInStore(state) &&
    (!appSectionsStructure || appSectionsStructure.length > SECTIONS_WITHOUT_SWITCH)
  );
};

/** Whether the account is restricted until its owner has proved who they are. */
export const getIsIntervened = ({bootstrap}: RootState): boolean => {
  const state = bootstrap.payload?.interventionState;
  return Boolean(state) && state?.intervention !== 'TXN_MODEL_CREDIT_LIMIT_REDUCTION_INTERVENED';
};
