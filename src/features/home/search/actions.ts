import {createAction} from '@reduxjs/toolkit';
import type {SearchRequest, SearchResponse} from '#/api/types/home';

/** Searches immediately. An empty text requests the most popular shops. */
export const getSearch = createAction<SearchRequest>('search/GET_SEARCH');
/** Searches once the user pauses typing. */
export const getSearchAfterPause = createAction<SearchRequest>('search/GET_SEARCH_AFTER_PAUSE');
export const setIsLoading = createAction<boolean>('search/SET_IS_LOADING');
/** Sets the uuid of the pressed search result while its details are being fetched. */
export const setOpeningUuid = createAction<string | null>('search/SET_OPENING_UUID');
export const setIntentId = createAction<string>('search/UPDATE_INTENT_ID');
export const setSearchResult = createAction<SearchResponse>('search/SET_SEARCH_RESULT');
/** Adds the next page of search results. */
export const appendSearchResult = createAction<SearchResponse>('search/APPEND_SEARCH_RESULT');
export const setTopMerchants = createAction<SearchResponse>('search/SET_TOP_MERCHANTS');
export const setSearchError = createAction<string>('search/SET_ERROR');
/** Clears the search results, and cancels a search in flight. */
export const resetSearchResult = createAction('search/CLEAR_SEARCH_RESULT');
