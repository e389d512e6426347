import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** The error message for a screen that has no data and no request in flight. */
export const useFetchError = (): string =>
  useSelector(({useEverywhere}: RootState) => useEverywhere.fetchError) ||
  translate('request_slow');
