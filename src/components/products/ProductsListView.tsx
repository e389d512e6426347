import {StyleSheet, Text, View} from 'react-native';
import {getZeroAprBadge} from '#/components/badges/badges';
import {RightListArrow} from '#/components/cards/listArrows';
import {LongList} from '#/components/lists/LongList';
import {Spinner} from '#/components/messages/Spinner';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {customColors, spacing} from '#/theme/theme';
import {badgeNameOf} from './badgeNameOf';
import {CardLabel} from './CardLabel';
import {CardPressable} from './CardPressable';
import type {CardItem} from './cardItem';
import {IconTile} from './IconTile';

type ProductsListViewProps<Item extends CardItem> = {
  products: Item[];
  onProductPress: (product: Item) => void;
  showSubtitle?: boolean;
  /** The uuid of the product that the app is opening. The row of this product shows a spinner. */
  openingUuid?: string | null;
};

export function ProductsListView<Item extends CardItem>({
  products,
  onProductPress,
  showSubtitle,
  openingUuid,
}: ProductsListViewProps<Item>) {
  return (
    <LongList
      contentContainerStyle={styles.list}
      data={products}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      keyExtractor={product => product.uuid}
      renderItem={({item}) => (
        <ProductRow
          isOpening={item.uuid === openingUuid}
          onPress={onProductPress}
          product={item}
          showSubtitle={showSubtitle}
        />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

type ProductRowProps<Item extends CardItem> = {
  product: Item;
  onPress: (product: Item) => void;
  showSubtitle?: boolean;
  isOpening?: boolean;
};

export function ProductRow<Item extends CardItem>({
  product,
  onPress,
  showSubtitle,
  isOpening,
}: ProductRowProps<Item>) {
  const {badge, disabled, isMarketplace, priceProperties, secondaryText, subtitle} = product;
  const isZeroApr = showSubtitle && isMarketplace && priceProperties?.isZeroApr;
  return (
    <CardPressable
      card={product}
      details={[
        secondaryText?.text,
        showSubtitle && subtitle,
        isZeroApr && translate('vip_zero_apr_badge'),
        badgeNameOf(badge),
      ]}
      onPress={onPress}
      style={styles.row}
    >
      <IconTile card={product} isRaised style={[styles.tile, disabled && styles.dimmed]} />
      <View style={styles.texts}>
        <CardLabel card={product} style={styles.title} />
        {showSubtitle && (
          <View style={styles.subtitleLine}>
            <Text numberOfLines={2} style={styles.subtitle}>
              {subtitle}
            </Text>
            {isZeroApr && getZeroAprBadge()}
          </View>
        )}
      </View>
      {isOpening ? <Spinner size="small" /> : devicePlatformIs('ios') && <RightListArrow />}
    </CardPressable>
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
