import {createSelector} from '@reduxjs/toolkit';
import type {AppSectionNumber} from '#/api/types/home';
import {OTHER_MERCHANT} from '#/components/products/cardItem';
import type {ProductModel} from '#/components/products/sectionModel';
import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getSection = ({homeScreen}: RootState, number: AppSectionNumber) =>
  homeScreen.appSections.find(section => section.number === number);

export const getInStoreSection = ({homeScreen}: RootState, number: AppSectionNumber) =>
  homeScreen.inStoreAppSections.find(section => section.number === number);

/** Why a section doesn't come, or the list of all when no number is given. */
export const getRefusal = (
  {homeScreen}: RootState,
  inStore: boolean,
  number?: AppSectionNumber,
): string | undefined =>
  homeScreen.refusals.find(refusal => refusal.inStore === inStore && refusal.number === number)
    ?.message;

/** The back end lists the merchant that stands for all others in the second in-store section. */
export const getOtherMerchant = ({homeScreen}: RootState): ProductModel | undefined =>
  homeScreen.inStoreAppSections[1]?.section.products.find(({title}) => title === OTHER_MERCHANT);

/** Whether a part of the in-store view is on its way, so that the merchant may still come. */
export const getIsInStoreViewExpected = (state: RootState): boolean => {
  const {inStoreSectionsStructure: structure, refusals} = state.homeScreen;
  return (
    !refusals.some(({inStore}) => inStore) &&
    (!structure || structure.some(({number}) => !getInStoreSection(state, number)))
  );
};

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

/** Whether the user can buy in physical shops. */
export const getMayBuyInStore = (state: RootState) =>
  isExperimentOn(state, 'ott_tap_to_pay') && !isExperimentOn(state, 'wallet_tab');

/** The switch only appears if the online view has more sections than this. */
const SECTIONS_WITHOUT_SWITCH = 3;

/** Whether the person may choose between the views. */
export const getIsSwitchShown = (state: RootState) =>
  getMayBuyInStore(state) && state.homeScreen.appSections.length > SECTIONS_WITHOUT_SWITCH;

/** Whether the switch may still appear. Its space is reserved, so that nothing jumps. */
export const getIsSwitchExpected = (state: RootState) => {
  const {appSectionsStructure} = state.homeScreen;
  return (
    getMayBuyInStore(state) &&
    (!appSectionsStructure || appSectionsStructure.length > SECTIONS_WITHOUT_SWITCH)
  );
};

/** Whether the account is restricted until its owner has verified their identity. */
export const getIsIntervened = ({bootstrap}: RootState): boolean => {
  const state = bootstrap.payload?.interventionState;
  return Boolean(state) && state?.intervention !== 'TXN_MODEL_CREDIT_LIMIT_REDUCTION_INTERVENED';
};
