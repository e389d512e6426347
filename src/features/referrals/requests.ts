import {getErrorMessage} from '#/api/requests';
import {put} from '#/core/effects';
import {setErrorMessage} from './actions';

export const showMessage = (error: unknown) => put(setErrorMessage(getErrorMessage(error)));
