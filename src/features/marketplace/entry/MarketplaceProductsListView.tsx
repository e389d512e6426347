import {type FlatListProps, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {Product} from '#/api/types/home';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {LongList} from '#/components/lists/LongList';
import {addProductImpressions} from '../actions';
import {MAX_GRID_WIDTH, tileListProps, tileStyles} from '../components/MarketplaceGrid';
import {MarketplaceProductItem} from '../components/MarketplaceProductItem';
import {useNewlySeen} from '../useNewlySeen';

type MarketplaceProductsListViewProps = Pick<
  FlatListProps<Product>,
  'onEndReached' | 'ListFooterComponent'
> & {
  products: Product[];
  onProductPress: (product: Product) => void;
  isMarketplace: boolean;
};

/** Lists products as tiles in two columns. */
export function MarketplaceProductsListView({
  products,
  onProductPress,
  isMarketplace,
  ...list
}: MarketplaceProductsListViewProps) {
  const dispatch = useDispatch();
  const seenProps = useNewlySeen<Product>(
    seen => dispatch(addProductImpressions(seen.map(({item}) => item.uuid))),
    {itemVisiblePercentThreshold: 75, minimumViewTime: 500},
  );
  return (
    <LongList
      {...tileListProps}
      {...list}
      {...seenProps}
      contentContainerStyle={tileStyles.tiles}
      data={products}
      ListFooterComponentStyle={tileStyles.foot}
      numColumns={2}
      onEndReachedThreshold={0.25}
      renderItem={({item}) => (
        <MultiplatformPressable
          onPress={() => onProductPress(item)}
          style={[tileStyles.cell, styles.half]}
        >
          <MarketplaceProductItem
            discounts={item.priceProperties?.discounts}
            imageUrl={item.icon?.imageUrl ?? undefined}
            isMarketplace={isMarketplace}
            isZeroApr={item.priceProperties?.isZeroApr ?? false}
            price={item.priceProperties?.price}
            title={item.title}
          />
        </MultiplatformPressable>
      )}
    />
  );
}

const styles = StyleSheet.create({half: {width: '50%', maxWidth: MAX_GRID_WIDTH / 2}});
