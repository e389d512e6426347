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

/**
 * Returns the error of a section that failed to load. Without a section number, returns the error of the list
 * of sections.
 */
export const getSectionsError = (
  {homeScreen}: RootState,
  inStore: boolean,
  number?: AppSectionNumber,
): string | undefined =>
  homeScreen.failures.find(failure => failure.inStore === inStore && failure.number === number)
    ?.message;

/** The merchant that stands for all unlisted shops. The back end sends it in the second in-store section. */
export const getOtherMerchant = ({homeScreen}: RootState): ProductModel | undefined =>
  homeScreen.inStoreAppSections[1]?.section.products.find(({title}) => title === OTHER_MERCHANT);

/** Whether the in-store view is still loading, and may still contain the merchant for unlisted shops. */
export const getIsInStoreViewExpected = (state: RootState): boolean => {
  const {inStoreSectionsStructure: structure, failures} = state.homeScreen;
  return (
    !failures.some(({inStore}) => inStore) &&
    (!structure || structure.some(({number}) => !getInStoreSection(state, number)))
  );
};

const NO_PRODUCTS: ProductModel[] = [];

/** Returns the products of the selected category, in the order in which the section contains them. */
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
export const getCanBuyInStore = (state: RootState) =>
  isExperimentOn(state, 'ott_tap_to_pay') && !isExperimentOn(state, 'wallet_tab');

/**
 * The switch between the online and the in-store view appears if the online view has more sections than this.
 */
const SECTIONS_WITHOUT_SWITCH = 3;

/** Whether the user can switch between the online and the in-store view. */
export const getIsSwitchShown = (state: RootState) =>
  getCanBuyInStore(state) && state.homeScreen.appSections.length > SECTIONS_WITHOUT_SWITCH;

/**
 * Whether the switch between the online and the in-store view may still appear. If so, space is reserved for
 * it.
 */
export const getIsSwitchExpected = (state: RootState) => {
  const {appSectionsStructure} = state.homeScreen;
  return (
    getCanBuyInStore(state) &&
    (!appSectionsStructure || appSectionsStructure.length > SECTIONS_WITHOUT_SWITCH)
  );
};

/** Whether the account is restricted until the user has verified their identity. */
export const getIsIntervened = ({bootstrap}: RootState): boolean => {
  const state = bootstrap.payload?.interventionState;
  return Boolean(state) && state?.intervention !== 'TXN_MODEL_CREDIT_LIMIT_REDUCTION_INTERVENED';
};
