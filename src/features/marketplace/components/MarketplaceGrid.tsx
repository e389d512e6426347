import {type Ref, useCallback, useRef} from 'react';
import {type FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {LongList} from '#/components/lists/LongList';
import {spacing} from '#/theme/theme';
import type {MarketplaceItem} from '../marketplaceItem';
import {MarketplaceCategoryItem} from './MarketplaceCategoryItem';
import {MarketplaceProductItem} from './MarketplaceProductItem';

/** The maximum width of a row of tiles. On wider screens, tiles don't grow any further. */
export const MAX_GRID_WIDTH = 480;

/** Settings for lists of tiles. Few rows are rendered at a time, because tiles are slow to render. */
export const tileListProps = {
  initialNumToRender: 4,
  keyExtractor: ({uuid}: {uuid: string}, index: number) => `${index} ${uuid}`,
  maxToRenderPerBatch: 2,
  showsVerticalScrollIndicator: false,
};

/** The props that all lists of the marketplace share. */
export type ItemsProps = Pick<
  FlatListProps<MarketplaceItem>,
  'onEndReached' | 'ListFooterComponent' | 'viewabilityConfig' | 'onViewableItemsChanged'
> & {
  items: MarketplaceItem[];
  onItemPress: (item: MarketplaceItem) => void;
  ref?: Ref<FlatList<MarketplaceItem>>;
};

export type TilesProps = ItemsProps & {columns: number; hideItemsTitle?: boolean};

/**
 * The accessible name of a tile for a category or a collection, which may show only a picture. Undefined for
 * products, whose tiles contain text.
 */
export const getTileLabel = ({name, type}: MarketplaceItem) =>
  type === 'PRODUCT' ? undefined : name;

/** A vertical list of tiles in columns. */
export function MarketplaceGrid({
  columns,
  items,
  onItemPress,
  hideItemsTitle = false,
  ...list
}: TilesProps) {
  // `onItemPress` changes whenever a page of items is added. The ref keeps all tiles from re-rendering then.
  const pressHandler = useRef(onItemPress);
  pressHandler.current = onItemPress;
  const renderTile = useCallback(
    ({item}: {item: MarketplaceItem}) => (
      <MultiplatformPressable
        accessibilityLabel={getTileLabel(item)}
        onPress={() => pressHandler.current(item)}
        style={[tileStyles.cell, {width: `${100 / columns}%`, maxWidth: MAX_GRID_WIDTH / columns}]}
      >
        {item.type === 'PRODUCT' ? (
          <ProductTile hideTitle={hideItemsTitle} item={item} />
        ) : (
          <MarketplaceCategoryItem
            imageAspectRatio={2.15}
            imageUrl={item.editorialImageUrl}
            title={hideItemsTitle ? undefined : item.name}
          />
        )}
      </MultiplatformPressable>
    ),
    [columns, hideItemsTitle],
  );
  return (
    <LongList
      {...tileListProps}
      {...list}
      data={items}
      // `FlatList` can't change its number of columns, so mount a new list when the number changes.
      key={columns}
      keyboardShouldPersistTaps="handled"
      ListFooterComponentStyle={tileStyles.foot}
      numColumns={columns}
      renderItem={renderTile}
      style={tileStyles.tiles}
    />
  );
}

type ProductTileProps = {item: MarketplaceItem; hideTitle: boolean};

/** A tile for a product of the marketplace. All of these products can be paid without interest. */
export function ProductTile({item, hideTitle}: ProductTileProps) {
  return (
    <MarketplaceProductItem
      asLowAsInstallment={item.asLowAsInstallment}
      discounts={item.discounts}
      imageUrl={item.editorialImageUrl}
      isMarketplace
      isZeroApr
      price={item.price}
      title={hideTitle ? undefined : item.name}
    />
  );
}

const MARGIN = spacing.gutter - spacing.spacing1x;

export const tileStyles = StyleSheet.create({
  tiles: {paddingHorizontal: MARGIN},
  foot: {marginHorizontal: -MARGIN},
  cell: {paddingHorizontal: spacing.spacing1x, marginBottom: spacing.spacing2x},
});
