import {FlatList, StyleSheet} from 'react-native';
import type {CardItem} from '#/components/products/cardItem';
import {sizes, spacing} from '#/theme/theme';
import {CardSquare} from './CardSquare';
import type {LayoutProps} from './layout';

const CARD_GAP = spacing.spacing1x;
/** The distance between the left edges of adjacent cards. */
const CARD_STEP = sizes.squareCardWidth + CARD_GAP;

/** Small square cards side by side. */
export function CardCarousel<Item extends CardItem>({cardItems, onCardClick}: LayoutProps<Item>) {
  return (
    <FlatList
      contentContainerStyle={styles.cards}
      data={cardItems}
      getItemLayout={(_, index) => ({length: CARD_STEP, offset: index * CARD_STEP, index})}
      horizontal
      initialNumToRender={4}
      keyExtractor={card => card.uuid}
      renderItem={({item}) => <CardSquare card={item} onClick={onCardClick} />}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      tabIndex={0}
    />
  );
}

const styles = StyleSheet.create({
  // Few names need a second line, so this removes its space.
  row: {marginBottom: -spacing.spacingOneAndHalfx},
  cards: {gap: CARD_GAP, paddingHorizontal: spacing.homeScreenPadding},
});
