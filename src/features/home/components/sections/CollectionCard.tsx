import {StyleSheet, View} from 'react-native';
import {GridItem} from '#/components/cards/GridItem';
import type {CardItem} from '#/components/products/cardItem';
import {spacing} from '#/theme/theme';
import {CardSquare} from './CardSquare';

type CollectionCardProps<Item extends CardItem> = {card: Item; onClick: (card: Item) => void};

/** A large square card in its grid cell. Two cells make a row. */
export function CollectionCard<Item extends CardItem>(props: CollectionCardProps<Item>) {
  return (
    <GridItem splits="50%">
      <View style={styles.card}>
        <CardSquare {...props} inCollections />
      </View>
    </GridItem>
  );
}

const styles = StyleSheet.create({card: {marginBottom: spacing.spacing1x}});
