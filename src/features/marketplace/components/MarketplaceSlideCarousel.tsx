import {FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {textStyles} from '#/components/text/textStyles';
import {customColors, shadows, spacing} from '#/theme/theme';
import type {ItemType, MarketplaceItem} from '../marketplaceItem';
import {MarketplaceCategoryItem} from './MarketplaceCategoryItem';
import {getTileLabel, MAX_GRID_WIDTH, ProductTile, type TilesProps} from './MarketplaceGrid';

/**
 * The total width of the tiles that fit on the screen. It leaves room for a part of the next tile, to show
 * that there is more.
 */
const getVisibleWidth: Record<ItemType, (screen: number, fontScale: number) => number> = {
  PRODUCT: screen => 0.9 * screen - 32,
  // A category's name has only one line, so it needs a wider tile if the font is larger.
  CATEGORY: (screen, fontScale) => 0.8 * screen * fontScale,
  COLLECTION: screen => 0.95 * screen - 32,
};

/** A horizontal list of tiles. `columns` is the number of tiles that fit on the screen. */
export function MarketplaceSlideCarousel({
  columns,
  items,
  onItemPress,
  hideItemsTitle = false,
  ...list
}: TilesProps) {
  const window = useWindowDimensions();
  const screen = Math.min(window.width, MAX_GRID_WIDTH);
  return (
    <FlatList
      {...list}
      contentContainerStyle={[styles.tiles, items[0]?.type === 'CATEGORY' && styles.nearTiles]}
      data={items}
      horizontal
      initialNumToRender={columns + 2}
      keyExtractor={({uuid}, index) => `${index} ${uuid}`}
      renderItem={({item}) => (
        <MultiplatformPressable
          accessibilityLabel={getTileLabel(item)}
          onPress={() => onItemPress(item)}
          style={{width: getVisibleWidth[item.type](screen, window.fontScale) / columns}}
        >
          <Tile hideTitle={hideItemsTitle} item={item} />
        </MultiplatformPressable>
      )}
      showsHorizontalScrollIndicator={false}
      tabIndex={0}
    />
  );
}

function Tile({item, hideTitle}: {item: MarketplaceItem; hideTitle: boolean}) {
  switch (item.type) {
    case 'PRODUCT':
      return <ProductTile hideTitle={hideTitle} item={item} />;
    case 'COLLECTION':
      return <MarketplaceCategoryItem imageAspectRatio={4.44} imageUrl={item.bannerImageUrl} />;
    case 'CATEGORY':
      return (
        <View style={styles.category}>
          <View style={[styles.iconTile, {backgroundColor: item.iconBackgroundColor}]}>
            <RemoteImage style={styles.icon} uri={item.iconImageUrl} />
          </View>
          {!hideTitle && (
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
          )}
        </View>
      );
  }
}

const styles = StyleSheet.create({
  tiles: {gap: spacing.spacing2x, paddingHorizontal: spacing.gutter},
  nearTiles: {gap: spacing.spacing1x},
  category: {gap: spacing.spacing1x, paddingVertical: spacing.spacingHalfx},
  iconTile: {
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.tavuLightGray,
    boxShadow: shadows.small,
  },
  icon: {flex: 1, backgroundColor: 'transparent'},
  name: {...textStyles.caption, textAlign: 'center'},
});
