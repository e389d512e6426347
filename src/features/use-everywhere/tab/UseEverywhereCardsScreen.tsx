import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useLayoutEffect} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {useIsOld} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
  isCardTokenized,
} from '../actions';
import {StandaloneCreateUseEverywhereCardScreen} from '../creation/StandaloneCreateUseEverywhereCardScreen';
import {UseEverywhereComponent} from './UseEverywhereComponent';

const PART_HEIGHTS = [44, 208, 64, 144, 144];

/** Fetches the account and, if it has a card, the card's activity. */
function useCardAccount() {
  const {details, isLoading, transactionsOverview} = useSelector(
    ({useEverywhere}: RootState) => useEverywhere,
  );
  const dispatch = useDispatch();
  const hasCard = Boolean(details?.virtualCard ?? details?.physicalCard);
  const needsOverview = hasCard && !transactionsOverview;
  const lastFourDigits = details?.virtualCard?.cardNumber.value.slice(-4);

  // Runs before the first paint, which would otherwise say that the card could not be loaded.
  useLayoutEffect(() => {
    dispatch(getUseEverywhereDetails());
  }, [dispatch]);
  useEffect(() => {
    if (needsOverview) {
      dispatch(getTransactionsOverview());
      dispatch(getRecentStatements());
    }
  }, [dispatch, needsOverview]);
  useFocusEffect(
    useCallback(() => {
      const {useEverywhere} = storeReference.getState();
      if (!useEverywhere.details && !useEverywhere.isLoading) {
        dispatch(getUseEverywhereDetails());
      }
      if (lastFourDigits) {
        dispatch(isCardTokenized(lastFourDigits));
      }
    }, [dispatch, lastFourDigits]),
  );
  return {details, hasCard, isLoading};
}

/** The tab of the person's own card. */
export function UseEverywhereCardsScreen() {
  const {details, hasCard, isLoading} = useCardAccount();
  const dispatch = useDispatch();
  const isKnown = details !== null;
  useFocusEffect(
    useCallback(() => {
      if (isKnown) {
        dispatch(emitAnalyticEventAction({name: 'CARD_TAB', params: {hasCard}}));
      }
    }, [dispatch, hasCard, isKnown]),
  );

  const isOld = useIsOld('ownCards');

  let content = <StandaloneCreateUseEverywhereCardScreen />;
  if (details && hasCard) {
    content = <UseEverywhereComponent details={details} />;
  } else if (!details || isOld) {
    content = (
      <PlaceholderScreen
        failure={!isLoading && translate('generic_error')}
        heights={PART_HEIGHTS}
        onRetry={() => dispatch(getUseEverywhereDetails())}
      />
    );
  }
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <CenteredHeader text={translate('use_everywhere_header_title')} />
      {content}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: colors.background}});
