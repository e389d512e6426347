import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {StaleDataNotice} from '#/components/messages/StaleDataNotice';
import {colors, spacing} from '#/theme/theme';
import {UnknownCard} from '../card/UnknownCard';
import {useIsCardUnconfirmed} from '../card/useIsCardUnconfirmed';
import {getUseEverywhere} from '../selectors';
import {HiddenPin} from './HiddenPin';

export function UseEverywhereSeePinScreen() {
  const card = useSelector(getUseEverywhere).details?.physicalCard;
  const isUncertain = useIsCardUnconfirmed('physical');
  return card ? (
    <View style={styles.screen}>
      <HiddenPin isInitiallyRevealed key={card.key} pin={isUncertain ? null : card.pin} />
      <StaleDataNotice isUnconfirmed={isUncertain} records={['card']} />
    </View>
  ) : (
    <UnknownCard />
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: spacing.spacing2x,
    padding: spacing.gutter,
    backgroundColor: colors.background,
  },
});
