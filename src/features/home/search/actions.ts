import {createAction} from '@reduxjs/toolkit';
import type {SearchRequest, SearchResponse} from '#/api/types/home';

/** Searches at once. An empty text requests the most popular shops. */
export const getSearch = createAction<SearchRequest>('search/GET_SEARCH');
/** Searches as soon as the person pauses. */
export const getSearchAfterPause = createAction<SearchRequest>('search/GET_SEARCH_AFTER_PAUSE');
export const setIsLoading = createAction<boolean>('search/SET_IS_LOADING');
/** The uuid of the result whose details are being fetched, so that it can be opened. */
export const setOpeningUuid = createAction<string | null>('search/SET_OPENING_UUID');
export const setIntentId = createAction<string>('search/UPDATE_INTENT_ID');
export const setSearchResult = createAction<SearchResponse>('search/SET_SEARCH_RESULT');
/** A further page of what was found. */
export const appendSearchResult = createAction<SearchResponse>('search/APPEND_SEARCH_RESULT');
export const setTopMerchants = createAction<SearchResponse>('search/SET_TOP_MERCHANTS');
export const setSearchError = createAction<string>('search/SET_ERROR');
/** Ends the search, and drops an answer that is still to come. */
export const resetSearchResult = createAction('search/CLEAR_SEARCH_RESULT');
