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

/** Tiles with an icon, each over its name. */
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
  // Aligns the outer tiles with the other content.
  grid: {marginHorizontal: -spacing.spacingHalfx},
  // Fills the whole cell, because some names are wider than the tile: "Televisión" on a narrow phone.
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
