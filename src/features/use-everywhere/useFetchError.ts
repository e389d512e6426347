import {useSelector} from 'react-redux';
import type {Failure} from '#/core/failure';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** The error for a screen that has no data and no request in flight. */
export const useFetchError = (): Failure =>
  useSelector(({useEverywhere}: RootState) => useEverywhere.fetchError) ?? {
    message: translate('generic_error'),
    canRetry: true,
  };
