import {StyleSheet, Text, View} from 'react-native';
import {getMarketPlaceZeroAprBadge} from '#/components/badges/badges';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {LongList} from '#/components/lists/LongList';
import {textStyles} from '#/components/text/textStyles';
import {shadows, spacing} from '#/theme/theme';
import type {MarketplaceItem} from '../marketplaceItem';
import {calculateDiscountAmount} from '../utilities';
import {FreeShippingTag} from './FreeShippingTag';
import type {ItemsProps} from './MarketplaceGrid';
import {MarketplacePrice} from './MarketplacePrice';

/** A list with one row for each product. */
export function MarketplaceItemList({items, onItemPress, ...list}: ItemsProps) {
  return (
    <LongList
      {...list}
      contentContainerStyle={styles.rows}
      data={items}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({uuid}, index) => `${index} ${uuid}`}
      renderItem={({item}) => (
        <MultiplatformPressable onPress={() => onItemPress(item)} style={styles.row}>
          <ItemRow {...item} />
        </MultiplatformPressable>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

function ItemRow({name, price = 0, discounts, badgeTypes, editorialImageUrl}: MarketplaceItem) {
  const hasFreeShipping = discounts?.some(({rule}) => rule.type === 'free_shipping');
  return (
    <>
      <RemoteImage style={styles.picture} uri={editorialImageUrl} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.label}>
          {name}
        </Text>
        <View style={styles.priceLine}>
          <MarketplacePrice discounts={discounts} price={price} />
          {badgeTypes?.includes('MARKETPLACE_ZERO_APR') && getMarketPlaceZeroAprBadge()}
          {hasFreeShipping && (
            <FreeShippingTag isShort={calculateDiscountAmount(price, discounts) > 0} />
          )}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rows: {paddingVertical: spacing.spacing1x},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
  },
  picture: {
    width: 56,
    height: 56,
    borderRadius: spacing.spacing1x,
    boxShadow: shadows.small,
  },
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  priceLine: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.spacing1x},
});
