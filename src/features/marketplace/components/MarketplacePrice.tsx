import type {Discount} from '#/api/types/home';
import {PricePropertiesText} from '#/components/products/PricePropertiesText';
import {PriceFormatter} from '#/localisation/money';
import {calculateDiscountAmount} from '../utilities';

type MarketplacePriceProps = {
  /** The price in pesos, before discounts. */
  price?: number;
  discounts?: Discount[] | null;
};

/**
 * A product's price. If there is a discount, the original price is shown too. A price of 0 means that the price
 * is unknown.
 */
export function MarketplacePrice({price, discounts}: MarketplacePriceProps) {
  if (!price) {
    return null;
  }
  const discount = calculateDiscountAmount(price, discounts);
  return (
    <PricePropertiesText
      priceProperties={{
        price,
        formattedPrice: PriceFormatter.format(price),
        reducedPrice: discount > 0 ? price - discount : null,
      }}
    />
  );
}
