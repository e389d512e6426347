import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {useIsFetching} from '#/core/useIsStale';
import {translate} from '#/localisation/i18n';
import {getUseEverywhereDetails} from '../actions';
import {NothingOpen} from '../transactions/NothingOpen';
import {useFetchError} from '../useFetchError';

/** In place of a card that isn't there. After a link the cards may still have to be fetched. */
export function UnknownCard() {
  const isKnown = useSelector(({useEverywhere}: RootState) => useEverywhere.details !== null);
  const isFetching = useIsFetching('card');
  const fetchError = useFetchError();
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (!isKnown) {
      dispatch(getUseEverywhereDetails());
    }
  });
  return isKnown ? (
    <NothingOpen title={translate('nothing_begun')} />
  ) : (
    <PlaceholderScreen
      failure={!isFetching && fetchError}
      heights={[208, 64, 144]}
      onRetry={() => dispatch(getUseEverywhereDetails())}
    />
  );
}
