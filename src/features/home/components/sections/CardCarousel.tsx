import {FlatList, StyleSheet} from 'react-native';
import {spacing} from '#/theme/theme';
import {CardSquare} from '../cards/CardSquare';
import type {CardItem} from '../cards/cardItem';
import type {LayoutProps} from './layout';

/** Small square cards side by side. */
export function CardCarousel<Item extends CardItem>({cardItems, onCardClick}: LayoutProps<Item>) {
  return (
    <FlatList
      contentContainerStyle={styles.cards}
      data={cardItems}
      horizontal
      initialNumToRender={4}
      keyExtractor={card => card.uuid}
      renderItem={({item}) => <CardSquare card={item} onClick={onCardClick} />}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  // Most names need no second line, and leave its room empty.
  row: {marginBottom: -spacing.spacingOneAndHalfx},
  cards: {gap: spacing.spacing1x, paddingHorizontal: spacing.homeScreenPadding},
});
