import {createReducer, original} from '@reduxjs/toolkit';
import type {AppSectionStructure, SecondarySection} from '#/api/types/home';
import {keepEqualParts} from '#/core/keepEqualParts';
import {getHomeScreenSections} from '#/session/handover';
import * as actions from './actions';

export interface HomeScreenState {
  /** The sections of the online view, or null until the back end has told them. */
  appSectionsStructure: AppSectionStructure[] | null;
  /** Somebody has asked for them, and they are fetched until they are here. */
  areAppSectionsRequested: boolean;
  /** The same for the in-store view. */
  inStoreSectionsStructure: AppSectionStructure[] | null;
  selectedSecondarySection: SecondarySection | null;
  /** The person has been asked where they are. */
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
  selectedSecondarySection: null,
  navBackFromLocationScreen: false,
};

export const homeScreenReducer = createReducer(initialState, builder => {
  builder
    .addCase(getHomeScreenSections, state => {
      state.areAppSectionsRequested = true;
    })
    .addCase(actions.updateAppSectionsStructure, (state, {payload}) => {
      state.appSectionsStructure = keepEqualParts(original(state)?.appSectionsStructure, payload);
    })
    .addCase(actions.updateInStoreAppSectionsStructure, (state, {payload}) => {
      state.inStoreSectionsStructure = keepEqualParts(
        original(state)?.inStoreSectionsStructure,
        payload,
      );
    })
    .addCase(actions.updateSelectedSecondarySection, (state, {payload}) => {
      state.selectedSecondarySection = payload;
    })
    .addCase(actions.updateNavBackFromLocationScreen, (state, {payload}) => {
      state.navBackFromLocationScreen = payload;
    });
});
