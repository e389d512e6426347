import {useDispatch, useSelector} from 'react-redux';
import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useIsOnItsWay} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {getUseEverywhereDetails} from '../actions';
import {useFetchError} from '../useFetchError';

/** In place of a card that isn't there. After a link the cards may still have to be fetched. */
export function UnknownCard() {
  const isKnown = useSelector(({useEverywhere}: RootState) => useEverywhere.details !== null);
  const isOnItsWay = useIsOnItsWay('card');
  const fetchError = useFetchError();
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (!isKnown) {
      dispatch(getUseEverywhereDetails());
    }
  });
  return isKnown ? (
    <EmptyScreen
      actionText={translate('use_everywhere_physical_finalize')}
      onAction={() => navigate({routeName: 'UseEverywhere'})}
      title={translate('nothing_begun')}
    />
  ) : (
    <PlaceholderScreen
      failure={!isOnItsWay && fetchError}
      heights={[208, 64, 144]}
      onRetry={() => dispatch(getUseEverywhereDetails())}
    />
  );
}
