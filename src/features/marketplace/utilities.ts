import type {Discount} from '#/api/types/home';
import {addDays} from '#/localisation/dateFormatter';
import {language} from '#/platform/language';
import type {SelectedProduct} from './actions';
import type {MarketplaceItem} from './marketplaceItem';

/** The sum of the discounts in pesos. Percentages always refer to the full price. */
export function calculateDiscountAmount(
  price: number,
  discounts: Discount[] | null | undefined,
): number {
  return (discounts ?? []).reduce((sum, {rule: {type, value}}) => {
    switch (type) {
      case 'fixed':
        return sum + value / 100;
      case 'percentage':
        return sum + (price * value) / 100;
      default:
        return sum;
    }
  }, 0);
}

interface PricedProduct {
  uuid: string;
  name: string;
  price?: number;
  discounts?: Discount[] | null;
}

function describeProduct({uuid, name, price = 0, discounts}: PricedProduct) {
  const discount = calculateDiscountAmount(price, discounts);
  return {item_id: uuid, item_name: name, price: price - discount, discount};
}

/** Describes an item of a list for analytics. `index` is the item's place in the list. */
export const mapMarketplaceItemToAnalyticsItem = (
  item: MarketplaceItem,
  index: number | null = null,
) => ({
  ...describeProduct(item),
  index,
  installment_price: item.asLowAsInstallment?.amount,
  number_of_installments: item.asLowAsInstallment?.installments,
});

/** Describes the selected product for analytics. */
export const mapMarketplaceProductToAnalyticsItem = (product: SelectedProduct) => ({
  ...describeProduct(product),
  installment_price: product.installmentPrice,
  number_of_installments: product.installmentCount,
});

/** Formats a time as the day in Mexico City, such as "04 enero, 2027". */
function formatDeliveryDay(time: Date): string {
  const format = (part: Intl.DateTimeFormatOptions) =>
    time.toLocaleDateString(language, {...part, timeZone: 'America/Mexico_City'});
  return `${format({day: '2-digit'})} ${format({month: 'long'})}, ${format({year: 'numeric'})}`;
}

const DELIVERY_DAYS = [7, 14];

/** The estimated delivery of an order that is placed today, such as "04 enero, 2027 - 11 enero, 2027". */
export const getEstimatedDeliveryRange = (): string =>
  DELIVERY_DAYS.map(days => formatDeliveryDay(addDays(new Date(), days))).join(' - ');
