import {createReducer, original} from '@reduxjs/toolkit';
import type {AppSectionStructure} from '#/api/types/home';
import {
  type AppSection,
  filterSectionType,
  type MenuModel,
  type SectionModel,
} from '#/components/products/sectionModel';
import {reuseUnchangedParts, updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import {updateSelectedCategory} from '#/features/bill-pay/actions';
import {getHomeScreenSections, updateNavBackFromLocationScreen} from '#/session/featureActions';
import * as actions from './actions';

export interface HomeScreenState {
  /** The list of the online view's sections. Null until loaded. */
  appSectionsStructure: AppSectionStructure[] | null;
  /** Whether the online view was requested. The saga then retries until it has loaded. */
  areAppSectionsRequested: boolean;
  /** The list of the in-store view's sections. Null until loaded. */
  inStoreSectionsStructure: AppSectionStructure[] | null;
  /** The loaded sections of the online view, sorted by their numbers. */
  appSections: AppSection[];
  /** The loaded sections of the in-store view, sorted by their numbers. */
  inStoreAppSections: AppSection[];
  /** The errors of the sections, or lists of sections, that failed to load. */
  failures: actions.SectionsFailure[];
  selectedSecondarySection: actions.ChosenSecondarySection | null;
  /** The section that contains the category or menu that was opened last. */
  selectedAppSection: SectionModel | null;
  selectedMenu: MenuModel | null;
  selectedCategoryUuid: string;
  /** Whether the user has returned from the screen that requests their location. */
  navBackFromLocationScreen: boolean;
}

declare module '#/core/state' {
  interface RootState {
    homeScreen: HomeScreenState;
  }
}

const initialState: HomeScreenState = {
  appSectionsStructure: null,
  areAppSectionsRequested: false,
  inStoreSectionsStructure: null,
  appSections: [],
  inStoreAppSections: [],
  failures: [],
  selectedSecondarySection: null,
  selectedAppSection: null,
  selectedMenu: null,
  selectedCategoryUuid: '',
  navBackFromLocationScreen: false,
};

function putSection(
  sections: AppSection[],
  {section: number, response}: actions.SectionUpdate,
  inStore: boolean,
) {
  const cached = sections.find(section => section.number === number);
  const section = {...filterSectionType(response), inStore};
  if (cached) {
    cached.section = reuseUnchangedParts(original(cached)?.section, section);
  } else {
    sections.push({number, section});
    sections.sort((a, b) => Number(a.number) - Number(b.number));
  }
}

/** Removes a view's errors when the view is requested again, so that its placeholders are shown instead. */
function clearFailures(state: HomeScreenState, inStore: boolean) {
  const otherFailures = state.failures.filter(failure => failure.inStore !== inStore);
  if (otherFailures.length < state.failures.length) {
    state.failures = otherFailures;
  }
}

export const homeScreenReducer = createReducer(initialState, builder => {
  builder
    .addCase(getHomeScreenSections, state => {
      state.areAppSectionsRequested = true;
      clearFailures(state, false);
    })
    .addCase(actions.getInStoreScreenSections, state => clearFailures(state, true))
    .addCase(actions.sectionsFailed, (state, {payload}) => {
      state.failures.push(payload);
    })
    .addCase(actions.updateAppSectionsStructure, updateField('appSectionsStructure'))
    .addCase(actions.updateInStoreAppSectionsStructure, updateField('inStoreSectionsStructure'))
    .addCase(actions.updateAppSection, (state, {payload}) =>
      putSection(state.appSections, payload, false),
    )
    .addCase(actions.updateInStoreAppSection, (state, {payload}) =>
      putSection(state.inStoreAppSections, payload, true),
    )
    .addCase(actions.updateSelectedMenu, (state, {payload: {appSection, menu}}) => {
      state.selectedMenu = menu;
      state.selectedAppSection = appSection;
    })
    .addCase(updateSelectedCategory, (state, {payload: {appSection, uuid}}) => {
      state.selectedAppSection = appSection;
      state.selectedCategoryUuid = uuid;
    })
    .addCase(actions.updateSelectedSecondarySection, setField('selectedSecondarySection'))
    .addCase(updateNavBackFromLocationScreen, setField('navBackFromLocationScreen'));
});
