import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {Discount} from '#/api/types/home';
import {getZeroAprBadge} from '#/components/badges/badges';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {experimentTreatment} from '#/session/experiments';
import {colors, customColors, spacing} from '#/theme/theme';
import type {MarketplaceItem} from '../marketplaceItem';
import {FreeShippingTag} from './FreeShippingTag';
import {MarketplacePrice} from './MarketplacePrice';

type MarketplaceProductItemProps = {
  imageUrl?: string;
  /** The price in pesos, before discounts. */
  price?: number;
  title?: string;
  isZeroApr?: boolean;
  discounts?: Discount[] | null;
  isMarketplace?: boolean;
  asLowAsInstallment?: MarketplaceItem['asLowAsInstallment'];
};

function describeDiscount({type, value}: Discount['rule']): string | null {
  if (!value) {
    return null;
  }
  switch (type) {
    case 'percentage':
      return `-${value}%`;
    case 'fixed':
      return `-${PriceFormatter.format(value / 100).replace(/\.00$/, '')}`;
    default:
      return null;
  }
}

/** A tile with a product's picture, price and name. */
export function MarketplaceProductItem({
  imageUrl,
  price,
  title,
  isZeroApr,
  discounts,
  isMarketplace,
  asLowAsInstallment,
}: MarketplaceProductItemProps) {
  const rules = (discounts ?? []).map(({rule}) => rule);
  return (
    <View style={styles.tile}>
      <View>
        <RemoteImage style={styles.picture} uri={imageUrl} />
        <View style={styles.shade} />
        <View style={styles.discounts}>
          {rules.map(describeDiscount).map(
            (text, index) =>
              text && (
                // biome-ignore lint/suspicious/noArrayIndexKey: two discounts may be the same
                <Text key={index} style={styles.discount}>
                  {text}
                </Text>
              ),
          )}
        </View>
        {rules.some(({type}) => type === 'free_shipping') && (
          <View style={styles.shipping}>
            <FreeShippingTag />
          </View>
        )}
      </View>
      <View>
        <MarketplacePrice discounts={discounts} price={price} />
        {asLowAsInstallment && <AsLowAsText {...asLowAsInstallment} />}
        {!!title && (
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
      </View>
      {isZeroApr && getZeroAprBadge(isMarketplace)}
    </View>
  );
}

/** The lowest instalment. Only shown to users in an experiment. */
function AsLowAsText({amount, installments}: NonNullable<MarketplaceItem['asLowAsInstallment']>) {
  const treatment = useSelector((state: RootState) =>
    experimentTreatment(state, 'marketplace_as_low_as'),
  );
  if (treatment !== 'treatment_a' && treatment !== 'treatment_b') {
    return null;
  }
  return (
    <Text style={textStyles.caption}>
      {translate(treatment === 'treatment_a' ? 'as_low_as_a' : 'as_low_as_b', {
        // If the back end has already formatted the amount, `format` returns an empty text.
        amount: PriceFormatter.format(amount) || amount,
        installments,
        count: installments,
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  tile: {gap: spacing.spacing1x},
  picture: {width: '100%', aspectRatio: 1, borderRadius: spacing.spacing1x},
  // Makes pictures with a white background stand out from the screen.
  shade: {
    ...StyleSheet.absoluteFill,
    borderRadius: spacing.spacing1x,
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  discounts: {
    position: 'absolute',
    top: spacing.spacing1x,
    left: spacing.spacing1x,
    right: spacing.spacing1x,
    flexDirection: 'row',
    gap: spacing.spacingHalfx,
  },
  discount: {
    ...textStyles.badge,
    paddingHorizontal: spacing.spacingThreeQuartersx,
    paddingVertical: spacing.spacingQuarterx,
    borderRadius: spacing.spacingHalfx,
    overflow: 'hidden',
    color: colors.surface,
    backgroundColor: readableColor(customColors.alert),
  },
  shipping: {position: 'absolute', right: spacing.spacing1x, bottom: -spacing.spacingHalfx},
  title: {...textStyles.body, lineHeight: 20},
});
