import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {emitAnalyticEventAction} from '#/core/analytics';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
  isCardTokenized,
} from '../actions';
import {StandaloneCreateUseEverywhereCardScreen} from '../creation/StandaloneCreateUseEverywhereCardScreen';
import {getUseEverywhere} from '../selectors';
import {UseEverywhereComponent} from './UseEverywhereComponent';

const PART_HEIGHTS = [44, 224, 64, 144, 144];

/** Fetches the card details and, if the user has a card, its purchases and statements. */
function useCardAccount() {
  const {details, transactionsOverview} = useSelector(getUseEverywhere);
  const dispatch = useDispatch();
  const areDetailsLoaded = details !== null;
  const hasCard = Boolean(details?.virtualCard ?? details?.physicalCard);
  const needsOverview = hasCard && !transactionsOverview;
  const lastFourDigits = details?.virtualCard?.cardNumber.value.slice(-4);

  useOnOpening(() => dispatch(getUseEverywhereDetails()));
  // A layout effect, because the first paint would otherwise show an old error instead of placeholders.
  useLayoutEffect(() => {
    if (needsOverview) {
      dispatch(getTransactionsOverview());
      dispatch(getRecentStatements());
    }
  }, [dispatch, needsOverview]);
  useOnFocus(() => {
    if (!areDetailsLoaded) {
      dispatch(getUseEverywhereDetails());
    }
  });
  useFocusEffect(
    useCallback(() => {
      if (lastFourDigits) {
        dispatch(isCardTokenized(lastFourDigits));
      }
    }, [dispatch, lastFourDigits]),
  );
  useFocusEffect(
    useCallback(() => {
      if (areDetailsLoaded) {
        dispatch(emitAnalyticEventAction({name: 'CARD_TAB', params: {hasCard}}));
      }
    }, [dispatch, hasCard, areDetailsLoaded]),
  );
  return {details, hasCard};
}

/** The tab with the user's own cards. */
export function UseEverywhereCardsScreen() {
  const {details, hasCard} = useCardAccount();
  const failure = useFailure('card');
  const dispatch = useDispatch();

  let content = <StandaloneCreateUseEverywhereCardScreen />;
  if (!details) {
    content = (
      <PlaceholderScreen
        failure={failure}
        heights={PART_HEIGHTS}
        onRetry={() => dispatch(getUseEverywhereDetails())}
      />
    );
  } else if (hasCard || details.cardShippingInfoContainer) {
    content = <UseEverywhereComponent details={details} />;
  }
  return (
    <SafeScreen>
      <CenteredHeader text={translate('use_everywhere_header_title')} />
      {content}
    </SafeScreen>
  );
}
