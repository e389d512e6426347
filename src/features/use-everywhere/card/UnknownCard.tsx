import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import type {RootState} from '#/core/state';
import {useIsOnItsWay} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {getUseEverywhereDetails} from '../actions';
import {NothingOpen} from '../transactions/NothingOpen';

/** In place of a card that isn't there. After a link the cards may still have to be fetched. */
export function UnknownCard() {
  const isKnown = useSelector(({useEverywhere}: RootState) => useEverywhere.details !== null);
  const isOnItsWay = useIsOnItsWay('card');
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    if (!isKnown) {
      dispatch(getUseEverywhereDetails());
    }
  }, [dispatch, isKnown]);
  return isKnown ? (
    <NothingOpen />
  ) : (
    <PlaceholderScreen
      failure={!isOnItsWay && translate('generic_error')}
      heights={[208, 64, 144]}
      onRetry={() => dispatch(getUseEverywhereDetails())}
    />
  );
}
