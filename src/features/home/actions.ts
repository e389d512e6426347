import {createAction} from '@reduxjs/toolkit';
import type {
  AppSectionNumber,
  AppSectionResponse,
  AppSectionStructure,
  SecondarySection,
} from '#/api/types/home';
import type {MenuModel, SectionModel} from '#/components/products/sectionModel';

// `getHomeScreenSections` is in `#/session/featureActions`, since the lock screen needs it too.

export const getInStoreScreenSections = createAction('homescreen/GET_IN_STORE_SECTIONS');
/** Fetches one section of the online view again. */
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
/** The further list of a section, with the view that the section belongs to. */
export type ChosenSecondarySection = SecondarySection & Pick<SectionModel, 'inStore'>;

export const updateSelectedSecondarySection = createAction<ChosenSecondarySection>(
  'payments/UPDATE_SELECTED_SECONDARY_SECTION',
);

export interface SectionsRefusal {
  inStore: boolean;
  /** The section that doesn't come. Missing if it is the list of the sections. */
  number?: AppSectionNumber;
  message: string;
}

/** The back end has refused part of a view more than once. It goes on being asked for. */
export const sectionsRefused = createAction<SectionsRefusal>('homeScreen/SECTIONS_REFUSED');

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
