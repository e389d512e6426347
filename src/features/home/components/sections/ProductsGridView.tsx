import {StyleSheet} from 'react-native';
import {LongList} from '#/components/lists/LongList';
import type {CardItem} from '#/components/products/cardItem';
import {spacing} from '#/theme/theme';
import {CollectionCard} from './CollectionCard';
import type {LayoutProps} from './layout';

/** A virtualised list of large square cards, for screens that consist of a single list. */
export function ProductsGridView<Item extends CardItem>({
  cardItems,
  onCardClick,
}: LayoutProps<Item>) {
  return (
    <LongList
      contentContainerStyle={styles.cards}
      data={cardItems}
      keyboardShouldPersistTaps="always"
      keyExtractor={card => card.uuid}
      numColumns={2}
      renderItem={({item}) => <CollectionCard card={item} onClick={onCardClick} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  cards: {
    paddingTop: spacing.spacing1x,
    paddingHorizontal: spacing.homeScreenPadding - spacing.spacingHalfx,
    paddingBottom: spacing.spacing8x,
  },
});
