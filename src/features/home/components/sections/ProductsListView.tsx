import {FlatList, StyleSheet, Text, View} from 'react-native';
import {getZeroAprBadge} from '#/components/badges/badges';
import {RightListArrow} from '#/components/cards/listArrows';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {customColors, spacing} from '#/theme/theme';
import {CardLabel} from '../cards/CardLabel';
import {CardPressable} from '../cards/CardPressable';
import type {CardItem} from '../cards/cardItem';
import {IconTile} from '../cards/IconTile';

type ProductsListViewProps<Item extends CardItem> = {
  products: Item[];
  onProductPress: (product: Item) => void;
  showSubtitle?: boolean;
};

/** One row for each product. */
export function ProductsListView<Item extends CardItem>({
  products,
  onProductPress,
  showSubtitle,
}: ProductsListViewProps<Item>) {
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={products}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      keyExtractor={product => product.uuid}
      renderItem={({item}) => (
        <CardPressable card={item} onPress={onProductPress} style={styles.row}>
          <ProductRow product={item} showSubtitle={showSubtitle} />
        </CardPressable>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

type ProductRowProps = {product: CardItem; showSubtitle?: boolean};

function ProductRow({product, showSubtitle}: ProductRowProps) {
  const {disabled, isMarketplace, priceProperties, subtitle} = product;
  return (
    <>
      <IconTile card={product} isRaised style={[styles.tile, disabled && styles.dimmed]} />
      <View style={[styles.texts, disabled && styles.dimmed]}>
        <CardLabel card={product} style={styles.title} />
        {showSubtitle && (
          <View style={styles.subtitleLine}>
            <Text numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </Text>
            {isMarketplace && priceProperties?.isZeroApr && getZeroAprBadge()}
          </View>
        )}
      </View>
      {devicePlatformIs('ios') && <RightListArrow />}
    </>
  );
}

const styles = StyleSheet.create({
  list: {paddingBottom: spacing.spacing14x},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.homeScreenPadding,
    paddingVertical: 10,
  },
  tile: {width: 56},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  dimmed: {opacity: 0.5},
  title: {...textStyles.label, ...{fontFamily: textStyles.bold.fontFamily}, lineHeight: 22},
  subtitleLine: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x, minHeight: 20},
  subtitle: {
    ...textStyles.body,
    flexShrink: 1,
    lineHeight: 20,
    color: readableColor(customColors.tavuGray),
  },
});
