import {createReducer} from '@reduxjs/toolkit';
import type {CatalogFilter} from '#/api/types/marketplace';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './homeActions';
import type {MarketplaceHomeSectionModel, MarketplaceItem} from './marketplaceItem';

interface MarketplaceHomeState {
  /** Null until the sections of the marketplace tab have been fetched. */
  sections: MarketplaceHomeSectionModel[] | null;
  /** Why the sections couldn't be fetched. */
  sectionsError: string | null;

  catalogScreenItems: MarketplaceItem[];
  catalogScreenLoading: boolean;
  /** Why the last requested page of the catalogue couldn't be fetched. */
  catalogScreenError: string | null;
  catalogFilter: CatalogFilter[];

  searchScreenItems: MarketplaceItem[];
  searchScreenLoading: boolean;
  /** Why the last requested page of search results couldn't be fetched. */
  searchScreenError: string | null;
  searchScreenCategories: MarketplaceItem[];
  selectedCategoryUuid: string | null;
}

declare module '#/core/state' {
  interface RootState {
    marketplaceHome: MarketplaceHomeState;
  }
}

const initialState: MarketplaceHomeState = {
  sections: null,
  sectionsError: null,
  catalogScreenItems: [],
  catalogScreenLoading: false,
  catalogScreenError: null,
  catalogFilter: [],
  searchScreenItems: [],
  searchScreenLoading: false,
  searchScreenError: null,
  searchScreenCategories: [],
  selectedCategoryUuid: null,
};

export const marketplaceHomeReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.getMarketplaceHomeSectionStructure, setFieldTo('sectionsError', null))
    .addCase(actions.setMarketplaceHomeSectionsStructure, setField('sections'))
    .addCase(actions.setMarketplaceHomeSectionsError, setField('sectionsError'))
    .addCase(actions.getMarketplaceSectionItems, ({sections}, {payload: {idx}}) => {
      const section = sections?.[idx];
      if (section) {
        section.itemsError = null;
      }
    })
    .addCase(actions.setMarketplaceSectionItems, ({sections}, {payload: {idx, items}}) => {
      const section = sections?.[idx];
      if (section) {
        section.items = items;
      }
    })
    .addCase(actions.setMarketplaceSectionError, ({sections}, {payload: {idx, message}}) => {
      const section = sections?.[idx];
      if (section) {
        section.itemsError = message;
      }
    })

    .addCase(actions.getMarketplaceCatalogScreenItems, setFieldTo('catalogScreenError', null))
    .addCase(actions.setMarketplaceCatalogScreenItems, setField('catalogScreenItems'))
    .addCase(actions.appendMarketplaceCatalogScreenItems, (state, {payload}) => {
      state.catalogScreenItems.push(...payload);
    })
    .addCase(actions.setMarketplaceCatalogScreenLoading, setField('catalogScreenLoading'))
    .addCase(actions.setMarketplaceCatalogScreenError, setField('catalogScreenError'))
    .addCase(actions.setMarketplaceCatalogFilterConfig, setField('catalogFilter'))

    .addCase(actions.getMarketplaceSearchItems, setFieldTo('searchScreenError', null))
    .addCase(actions.setMarketplaceSearchItems, setField('searchScreenItems'))
    .addCase(actions.appendMarketplaceSearchItems, (state, {payload}) => {
      state.searchScreenItems.push(...payload);
    })
    .addCase(actions.clearMarketplaceSearchItems, state => {
      state.searchScreenItems = [];
      state.searchScreenError = null;
    })
    .addCase(actions.setMarketplaceSearchScreenLoading, setField('searchScreenLoading'))
    .addCase(actions.setMarketplaceSearchError, setField('searchScreenError'))
    .addCase(actions.setMarketplaceCategoryItems, ({searchScreenCategories}, {payload}) => {
      const known = new Set(searchScreenCategories.map(({uuid}) => uuid));
      for (const category of payload) {
        if (!known.has(category.uuid)) {
          known.add(category.uuid);
          searchScreenCategories.push(category);
        }
      }
    })
    .addCase(actions.setSelectedMarketplaceCategoryId, setField('selectedCategoryUuid'))
    .addCase(actions.removeSelectedCategoryId, setFieldTo('selectedCategoryUuid', null));
});
