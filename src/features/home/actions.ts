import {createAction} from '@reduxjs/toolkit';
import type {
  AppSectionNumber,
  AppSectionResponse,
  AppSectionStructure,
  SecondarySection,
} from '#/api/types/home';
import type {MenuModel, SectionModel} from '#/components/products/sectionModel';

// `getHomeScreenSections` is in `#/session/featureActions`, because the lock screen needs it too.

export const getInStoreScreenSections = createAction('homescreen/GET_IN_STORE_SECTIONS');
/** Refetches one section of the online view. */
export const getIndividualSection = createAction<AppSectionNumber>(
  'homescreen/GET_INDIVIDUAL_SECTION',
);
export const getLocationScreen = createAction('homeScreen/GET_LOCATION_SCREEN');

export const updateAppSectionsStructure = createAction<AppSectionStructure[]>(
  'homeScreen/UPDATE_APP_SECTIONS_STRUCTURE',
);
export const updateInStoreAppSectionsStructure = createAction<AppSectionStructure[]>(
  'homeScreen/UPDATE_IN_STORE_APP_SECTIONS_STRUCTURE',
);
/** The full list that a section's link opens, and whether the section belongs to the in-store view. */
export type ChosenSecondarySection = SecondarySection & Pick<SectionModel, 'inStore'>;

export const updateSelectedSecondarySection = createAction<ChosenSecondarySection>(
  'payments/UPDATE_SELECTED_SECONDARY_SECTION',
);

export interface SectionsFailure {
  inStore: boolean;
  /** The number of the section that failed to load. Undefined if the list of sections failed to load. */
  number?: AppSectionNumber;
  message: string;
}

/**
 * Reports that a section, or the list of sections, has failed to load twice. Retries continue in the
 * background.
 */
export const sectionsFailed = createAction<SectionsFailure>('homeScreen/SECTIONS_REFUSED');

export interface SectionUpdate {
  section: AppSectionNumber;
  response: AppSectionResponse;
}

export const updateAppSection = createAction<SectionUpdate>('payments/UPDATE_APP_SECTION');
export const updateInStoreAppSection = createAction<SectionUpdate>(
  'payments/UPDATE_IN_STORE_SECTION',
);
export const updateSelectedMenu = createAction<{menu: MenuModel; appSection: SectionModel}>(
  'payments/UPDATE_SELECTED_MENU',
);
