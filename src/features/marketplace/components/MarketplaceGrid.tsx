import {type Ref, useCallback, useRef} from 'react';
import {type FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {LongList} from '#/components/lists/LongList';
import {spacing} from '#/theme/theme';
import type {MarketplaceItem} from '../marketplaceItem';
import {MarketplaceCategoryItem} from './MarketplaceCategoryItem';
import {MarketplaceProductItem} from './MarketplaceProductItem';

/** On wider screens the tiles stop growing. */
export const WIDEST_SCREEN = 480;

/** Rows of tiles are high, and have much to draw: only as many as are needed at a time. */
export const tileRows = {
  initialNumToRender: 4,
  keyExtractor: ({uuid}: {uuid: string}, index: number) => `${index} ${uuid}`,
  maxToRenderPerBatch: 2,
  showsVerticalScrollIndicator: false,
};

/** What the lists of the shop have in common. */
export type ItemsProps = Pick<
  FlatListProps<MarketplaceItem>,
  'onEndReached' | 'ListFooterComponent' | 'viewabilityConfig' | 'onViewableItemsChanged'
> & {
  items: MarketplaceItem[];
  onItemPress: (item: MarketplaceItem) => void;
  ref?: Ref<FlatList<MarketplaceItem>>;
};

export type TilesProps = ItemsProps & {columns: number; hideItemsTitle?: boolean};

/** Of a category or a collection there may be just a picture. */
export const labelOf = ({name, type}: MarketplaceItem) => (type === 'PRODUCT' ? undefined : name);

/** Tiles in columns, one row under the other. */
export function MarketplaceGrid({
  columns,
  items,
  onItemPress,
  hideItemsTitle = false,
  ...list
}: TilesProps) {
  // Tiles are not drawn again for another handler, which comes with every page.
  const press = useRef(onItemPress);
  press.current = onItemPress;
  const renderTile = useCallback(
    ({item}: {item: MarketplaceItem}) => (
      <MultiplatformPressable
        accessibilityLabel={labelOf(item)}
        onPress={() => press.current(item)}
        style={[tileStyles.cell, {width: `${100 / columns}%`, maxWidth: WIDEST_SCREEN / columns}]}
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
      {...tileRows}
      {...list}
      data={items}
      // `FlatList` can't change its number of columns.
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

/** Everything in the shop can be paid without interest. */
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
