import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {getUseEverywhereDetails} from '../actions';
import {NothingOpen} from '../transactions/NothingOpen';

/**
 * Shown instead of a card that the user doesn't have. If the cards haven't loaded yet, fetches them first.
 */
export function MissingCardScreen() {
  const areDetailsLoaded = useSelector(
    ({useEverywhere}: RootState) => useEverywhere.details !== null,
  );
  const failure = useFailure('card');
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (!areDetailsLoaded) {
      dispatch(getUseEverywhereDetails());
    }
  });
  return areDetailsLoaded ? (
    <NothingOpen title={translate('nothing_here')} />
  ) : (
    <PlaceholderScreen
      failure={failure}
      heights={[224, 64, 144]}
      onRetry={() => dispatch(getUseEverywhereDetails())}
    />
  );
}
