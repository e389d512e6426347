import {type DimensionValue, StyleSheet, Text, View} from 'react-native';
import {GridItem} from '#/components/cards/GridItem';
import {badgeNameOf} from '#/components/products/badgeNameOf';
import {CardLabel} from '#/components/products/CardLabel';
import {CardPressable} from '#/components/products/CardPressable';
import type {CardItem} from '#/components/products/cardItem';
import {IconTile} from '#/components/products/IconTile';
import {textStyles} from '#/components/text/textStyles';
import {formatAmount} from '#/localisation/money';
import {colors, spacing} from '#/theme/theme';
import {CardBanner} from './CardBanner';
import {FastBackgroundImage} from './FastBackgroundImage';

type CardPillProps<Item extends CardItem> = {
  card: Item;
  onCardPress: (card: Item) => void;
  /** Whether to show the card's icon, in the left half of the card. */
  showIcon?: boolean;
  splits?: DimensionValue;
};

/** A wide card with its name below it. If the item has a web page, the page is shown instead. */
export function CardPill<Item extends CardItem>({
  card,
  onCardPress,
  showIcon = false,
  splits = '50%',
}: CardPillProps<Item>) {
  const {bannerUrl, billPresetProperties, disabled, icon} = card;
  if (bannerUrl) {
    return (
      <GridItem splits={splits}>
        <CardBanner bannerUrl={bannerUrl} item={card} onCardClick={onCardPress} />
      </GridItem>
    );
  }
  const preset = billPresetProperties?.amount;
  const amount = preset && formatAmount(preset.amountE5);
  return (
    <GridItem splits={splits}>
      <CardPressable
        card={card}
        details={[card.secondaryText?.text, amount, showIcon && badgeNameOf(card.badge)]}
        onPress={onCardPress}
      >
        <FastBackgroundImage
          sourceUri={icon?.backgoundImageUrl}
          style={[styles.face, disabled && styles.dimmed]}
        >
          {showIcon && (
            <View style={styles.iconHalf}>
              <IconTile card={card} style={styles.tile} />
            </View>
          )}
        </FastBackgroundImage>
        {amount && (
          <View style={styles.amount}>
            <Text numberOfLines={1} style={[textStyles.badge, styles.amountText]}>
              {amount}
            </Text>
          </View>
        )}
        <CardLabel card={card} style={styles.label} />
      </CardPressable>
    </GridItem>
  );
}

const styles = StyleSheet.create({
  face: {aspectRatio: 2, borderRadius: spacing.spacing1x},
  dimmed: {opacity: 0.5},
  iconHalf: {width: '50%', flex: 1, alignItems: 'center', justifyContent: 'center'},
  tile: {width: '70%'},
  amount: {
    position: 'absolute',
    top: spacing.spacing1x,
    right: spacing.spacing1x,
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingQuarterx,
    borderRadius: spacing.spacing3x,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  amountText: {color: colors.surface},
  label: {marginTop: spacing.spacingHalfx},
});
