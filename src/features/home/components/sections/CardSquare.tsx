import {StyleSheet, Text, View} from 'react-native';
import {getBadgeV2} from '#/components/badges/badges';
import {CardIcon} from '#/components/cards/CardIcon';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {CardPressable} from '#/components/products/CardPressable';
import {
  type CardItem,
  getIsPlaceholder,
  labelOf,
  tileColorOf,
} from '#/components/products/cardItem';
import {describePrice} from '#/components/products/PricePropertiesText';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, sizes, spacing} from '#/theme/theme';
import {CardSectionIcon} from './CardSectionIcon';
import {FastBackgroundImage} from './FastBackgroundImage';
import {SquareCardText} from './SquareCardText';

type CardSquareProps<Item extends CardItem> = {
  card: Item;
  onClick: (card: Item) => void;
  /** True for a large card with a picture. Other cards are small and show only an icon. */
  inCollections?: boolean;
};

export function CardSquare<Item extends CardItem>({
  card,
  onClick,
  inCollections = false,
}: CardSquareProps<Item>) {
  const {disabled} = card;
  // Only products have badges and prices.
  const {badgeV2, iconBadge, priceProperties} = 'priceProperties' in card ? card : {};
  const CardContent = inCollections ? LargeCardContent : SmallCardContent;
  return (
    <CardPressable
      card={card}
      details={[describePrice(priceProperties), iconBadge, badgeV2?.text]}
      onPress={onClick}
      style={!inCollections && styles.plainCard}
    >
      <View style={styles.tile}>
        <View
          style={[styles.face, {backgroundColor: tileColorOf(card)}, disabled && styles.dimmed]}
        >
          {getIsPlaceholder(card) ? (
            <FadingPlaceholder cycle={3000} style={styles.face} />
          ) : (
            <CardContent card={card} />
          )}
        </View>
        {!!iconBadge && (
          <View style={styles.iconBadge}>
            <Text numberOfLines={1} style={styles.iconBadgeText}>
              {iconBadge}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.caption}>
        <SquareCardText categoryName={labelOf(card)} priceProperties={priceProperties} />
        {badgeV2 && getBadgeV2(badgeV2)}
      </View>
    </CardPressable>
  );
}

function SmallCardContent({card: {icon}}: {card: CardItem}) {
  return (
    <CardIcon containerStyle={styles.centre} icon={icon?.imageUrl} imageStyle={styles.plainIcon} />
  );
}

/**
 * The picture of a large card. If the address of the picture is empty, the card has only its background
 * colour.
 */
function LargeCardContent({card: {icon}}: {card: CardItem}) {
  const picture = icon?.backgoundImageUrl ?? icon?.imageUrl;
  if (!icon || picture === '') {
    return null;
  }
  return (
    <FastBackgroundImage sourceUri={picture} style={styles.face}>
      {icon.backgoundImageUrl && <CardSectionIcon icon={icon} />}
    </FastBackgroundImage>
  );
}

const styles = StyleSheet.create({
  plainCard: {width: sizes.squareCardWidth},
  tile: {aspectRatio: 1, overflow: 'hidden', borderRadius: spacing.spacing1x},
  face: {flex: 1},
  dimmed: {opacity: 0.5},
  centre: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  plainIcon: {width: '50%', height: '50%', backgroundColor: 'transparent'},
  // Reserves two lines for the text, so that most cards are as tall as their placeholders.
  caption: {minHeight: 48, paddingTop: spacing.spacing1x, gap: spacing.spacingHalfx},
  iconBadge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 80,
    maxWidth: '100%',
    height: 25,
    paddingHorizontal: spacing.spacing1x,
    justifyContent: 'center',
    borderBottomLeftRadius: 9,
    backgroundColor: readableBlue,
  },
  iconBadgeText: {...textStyles.caption, textAlign: 'center', color: colors.surface},
});
