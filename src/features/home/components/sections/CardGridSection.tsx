import {type DimensionValue, StyleSheet, Text, View} from 'react-native';
import {Grid} from '#/components/cards/Grid';
import {GridItem} from '#/components/cards/GridItem';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {badgeNameOf} from '#/components/products/badgeNameOf';
import {CardPressable} from '#/components/products/CardPressable';
import {type CardItem, getIsPlaceholder, labelOf} from '#/components/products/cardItem';
import {IconTile} from '#/components/products/IconTile';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';
import type {LayoutProps} from './layout';

type CardGridSectionProps<Item extends CardItem> = LayoutProps<Item> & {
  addHomeScreenPadding?: boolean;
  splits?: DimensionValue;
  /** The space between a tile's edge and its icon. */
  iconPadding?: number;
};

/** A grid of tiles. Each tile has an icon, and a name below it. */
export function CardGridSection<Item extends CardItem>({
  cardItems,
  onCardClick,
  addHomeScreenPadding,
  splits = '20%',
  iconPadding,
}: CardGridSectionProps<Item>) {
  return (
    <View style={styles.grid}>
      <Grid addHomeScreenPadding={addHomeScreenPadding}>
        {cardItems.map(card => (
          <GridItem key={card.uuid} splits={splits}>
            <CardPressable
              card={card}
              details={[badgeNameOf(card.badge)]}
              onPress={onCardClick}
              style={styles.card}
            >
              <IconTile
                card={card}
                iconPadding={iconPadding}
                isRaised
                priority="high"
                style={[styles.tile, card.disabled && styles.dimmed]}
              />
              {getIsPlaceholder(card) ? (
                <FadingPlaceholder style={styles.namePlaceholder} />
              ) : (
                <Text numberOfLines={2} style={styles.name}>
                  {labelOf(card)}
                </Text>
              )}
            </CardPressable>
          </GridItem>
        ))}
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  // Aligns the left and right edges of the grid with the other content.
  grid: {marginHorizontal: -spacing.spacingHalfx},
  // The card is wider than its tile, because names such as "Televisión" don't fit below the tile on narrow
  // phones.
  card: {
    marginVertical: spacing.spacingHalfx,
    marginHorizontal: -spacing.spacingHalfx,
    gap: spacing.spacingHalfx,
  },
  tile: {marginHorizontal: spacing.spacing1x},
  dimmed: {opacity: 0.5},
  name: {...textStyles.caption, lineHeight: 16, textAlign: 'center'},
  namePlaceholder: {
    height: 8,
    marginVertical: spacing.spacingHalfx,
    marginHorizontal: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacingHalfx,
  },
});
