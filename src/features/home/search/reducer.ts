import {createReducer, isAnyOf, original} from '@reduxjs/toolkit';
import type {Product, SearchResponse} from '#/api/types/home';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';
import {toProductModel} from './toProductModel';

export const MAX_TOP_MERCHANTS = 10;

interface SearchState {
  /** Whether a search is in flight, or will start once the user pauses typing. */
  isLoading: boolean;
  /** The uuid of the pressed search result, while its details are being fetched. */
  openingUuid: string | null;
  result: Product[];
  /** The most popular shops, shown until the user types a text. Null until loaded. */
  topMerchants: Product[] | null;
  errorMessage: string;
  /** The id that links the analytics events of one search. */
  intentId: string;
}

declare module '#/core/state' {
  interface RootState {
    search: SearchState;
  }
}

const initialState: SearchState = {
  isLoading: false,
  openingUuid: null,
  result: [],
  topMerchants: null,
  errorMessage: '',
  intentId: '',
};

const getProducts = ({result}: SearchResponse): Product[] =>
  result.filter(({name}) => name).map(toProductModel);

export const searchReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setIsLoading, (state, {payload}) => {
      state.isLoading = payload;
      if (payload) {
        state.errorMessage = '';
      }
    })
    .addCase(actions.setOpeningUuid, setField('openingUuid'))
    .addCase(actions.setIntentId, setField('intentId'))
    .addCase(actions.setSearchResult, (state, {payload}) => {
      state.result = getProducts(payload);
    })
    .addCase(actions.appendSearchResult, (state, {payload}) => {
      state.result.push(...getProducts(payload));
    })
    .addCase(actions.setTopMerchants, (state, {payload}) => {
      const merchants = getProducts(payload).filter(item => !item.isMarketplace);
      state.topMerchants = reuseUnchangedParts(
        original(state)?.topMerchants,
        merchants.slice(0, MAX_TOP_MERCHANTS),
      );
    })
    .addCase(actions.setSearchError, setField('errorMessage'))
    .addCase(actions.resetSearchResult, state => ({
      ...initialState,
      topMerchants: state.topMerchants,
    }))
    .addMatcher(isAnyOf(actions.getSearch, actions.getSearchAfterPause), (state, {payload}) => {
      if (payload.pageNumber === 0) {
        state.result = [];
      }
    });
});
