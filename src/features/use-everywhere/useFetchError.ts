import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** Why a screen lacks its data, once nothing is on its way any more. */
export const useFetchError = (): string =>
  useSelector(({useEverywhere}: RootState) => useEverywhere.fetchError) ||
  translate('under_way_slow');
