import {createAction} from '@reduxjs/toolkit';
import type {InboxResponse} from '#/api/types/home';

export const getInboxResponse = createAction('inbox/GET_INBOX_RESPONSE');
export const setInboxResponse = createAction<InboxResponse>('inbox/SET_INBOX_RESPONSE');
/** Takes the message that says why the notifications could not be fetched. */
export const inboxError = createAction<string>('inbox/REQUEST_ERROR');

/**
 * Tells the back end never to ask for a rating again. The payload is the uuid of the notification
 * that asked, which disappears once the back end has agreed.
 */
export const hideAppRating = createAction<string | undefined>('inbox/HIDE_APP_RATING');
export const hideNotification = createAction<string | undefined>('inbox/HIDE_NOTIFICATION');

export const startBlockingNetworkRequest = createAction('inbox/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('inbox/NETWORK_REQUEST_FINISH');
