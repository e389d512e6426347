import {createAction} from '@reduxjs/toolkit';
import type {InboxResponse} from '#/api/types/home';

export const getInboxResponse = createAction('inbox/GET_INBOX_RESPONSE');
export const setInboxResponse = createAction<InboxResponse>('inbox/SET_INBOX_RESPONSE');
export const inboxError = createAction<string>('inbox/REQUEST_ERROR');

/**
 * Turns off rating prompts for good. The payload is the uuid of the notification with the prompt, which
 * disappears once the request has succeeded.
 */
export const hideAppRating = createAction<string | undefined>('inbox/HIDE_APP_RATING');
export const hideNotification = createAction<string | undefined>('inbox/HIDE_NOTIFICATION');

export const startBlockingNetworkRequest = createAction('inbox/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('inbox/NETWORK_REQUEST_FINISH');
