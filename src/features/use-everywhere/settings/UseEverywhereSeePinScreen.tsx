import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {colors, spacing} from '#/theme/theme';
import {MissingCardScreen} from '../card/MissingCardScreen';
import {getUseEverywhere} from '../selectors';
import {HiddenPin} from './HiddenPin';

export function UseEverywhereSeePinScreen() {
  const card = useSelector(getUseEverywhere).details?.physicalCard;
  return card ? (
    <View style={styles.screen}>
      <HiddenPin isInitiallyRevealed key={card.key} pin={card.pin} />
    </View>
  ) : (
    <MissingCardScreen />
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
