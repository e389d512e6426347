import {createAction} from '@reduxjs/toolkit';
import type {ApiError} from '#/api/errors';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import type {AppTheme} from '#/theme/theme';

export const bootstrap = createAction('bootstrap/BOOTSTRAP');
export const startedBootstrapRequest = createAction('bootstrap/STARTED_REQUEST');
export const gotBootstrapResponse = createAction<BootstrapPayload>('bootstrap/GOT_RESPONSE');
export const bootstrapError = createAction<ApiError>('bootstrap/REQUEST_ERROR');
export const startPollingBootstrap = createAction('bootstrap/START_POLLING');
export const updateCurrentAppTheme = createAction<AppTheme>('bootstrap/UPDATE_CURRENT_APP_THEME');
