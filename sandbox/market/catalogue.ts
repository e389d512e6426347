/*
 * Turns the shelves into the marketplace's items, categories and collections, and answers searches
 * over them. The items and categories are built once when the module loads, and the queries filter
 * and sort copies. Prices are held in whole currency units, while discounts and instalment plans
 * are worked out in cents, so the conversions by 100 mark the border between the two. Category and
 * collection ids are derived from names, which is how a filter sent by the app finds its items
 * again.
 */
import type {CommerceCategory, CommerceCollection} from '../../src/api/types/commerce';
import type {Discount, Product} from '../../src/api/types/home';
import type {MarketplaceProduct} from '../../src/api/types/marketplace';
import {toHandle} from '../home/goods';
import {hasWords} from '../home/hasWords';
import type {Motif} from '../home/motifs';
import {logo, type Palette, pageUrl} from '../home/pictures';
import {uuidOf} from '../home/uuidOf';
import {plansWithoutFee, termsOf} from '../ledger/plans';
import type {Call} from '../operation';
import {shelves} from './shelves';

export interface MarketItem {
  product: Product;
  handle: string;
  /**
   * In whole currency units and before discounts. Zero if the product has no price.
   */
  price: number;
  /**
   * The value of a fixed rule is in cents, that of a percentage rule in percent.
   */
  discounts: Discount[];
  /**
   * Holds the id of the category and that of the subcategory, so a filter by either one finds the
   * item.
   */
  categories: string[];
}

/** Returns a made-up sort key, so that each list shows the items in a different order. */
const rankOf = (list: string, {uuid}: Product) => uuidOf(`${list} ${uuid}`);

/**
 * The rules are independent of each other: a product with both a reduced price and a percentage
 * gets two, and discountOf adds them up.
 */
function discountsOf({iconBadge, priceProperties}: Product): Discount[] {
  const {price = 0, reducedPrice, discountPercentage} = priceProperties ?? {};
  const discounts: Discount[] = [];
  if (reducedPrice) {
    // A price of 500 reduced to 450 gives a value of 5000 cents.
    discounts.push({rule: {type: 'fixed', value: (price - reducedPrice) * 100}});
  }
  if (discountPercentage) {
    discounts.push({rule: {type: 'percentage', value: discountPercentage}});
  }
  // The badge text must match exactly. The rule takes nothing off the price, but shippingFor in
  // the cart looks for it and then charges no shipping.
  if (iconBadge === 'Envío gratis') {
    discounts.push({rule: {type: 'free_shipping', value: 0}});
  }
  return discounts;
}

/**
 * Items and productCategories must both get their ids here, or the filter by category would no
 * longer match. Subcategory ids include the parent's name, so two categories can have
 * subcategories of the same name.
 */
const categoryId = (...names: string[]) => `pcat_${toHandle(names.join(' '))}`;

export const marketItems: MarketItem[] = shelves.flatMap(({name, subcategories}) =>
  Object.entries(subcategories).flatMap(([subcategory, products]) =>
    products.map(product => ({
      product,
      handle: toHandle(product.title),
      price: product.priceProperties?.price ?? 0,
      discounts: discountsOf(product),
      categories: [categoryId(name), categoryId(name, subcategory)],
    })),
  ),
);

export const findMarketItem = (uuid: unknown): MarketItem | undefined =>
  marketItems.find(({product}) => product.uuid === uuid);

/** The discount on an item, in cents. */
export const discountOf = ({price, discounts}: MarketItem): number =>
  discounts.reduce((sum, {rule: {type, value}}) => {
    // The price is in whole units and the percentage in hundredths, so their product is already in
    // cents: 749 at 10 percent gives 7490, which is $74.90.
    const cents = {fixed: value, percentage: Math.round(price * value), free_shipping: 0};
    return sum + cents[type];
  }, 0);

/** The price of an item after the discount, in cents. */
export const discountedPriceOf = (item: MarketItem): number => item.price * 100 - discountOf(item);

/**
 * The list is flat: each parent is followed by its children, which it also holds in
 * category_children. Ranks are positions on the shelves and start at zero for each parent's
 * children.
 */
export const productCategories: CommerceCategory[] = shelves.flatMap(
  ({name, look, subcategories}, rank) => {
    const children = Object.keys(subcategories).map((subcategory, subcategoryRank) => ({
      id: categoryId(name, subcategory),
      name: subcategory,
      handle: toHandle(subcategory),
      rank: subcategoryRank,
      parent_category_id: categoryId(name),
    }));
    const {imageUrl, backgoundImageUrl, backgroundColorHex} = logo(...look);
    const parent = {
      id: categoryId(name),
      name,
      handle: toHandle(name),
      rank,
      parent_category_id: null,
      category_children: children,
      metadata: {
        image: backgoundImageUrl,
        icon: imageUrl,
        iconBackgroundColor: backgroundColorHex,
      },
    };
    return [parent, ...children];
  },
);

/**
 * Free shipping counts as zero cents, so it alone doesn't make an item reduced.
 */
const isReduced = (item: MarketItem) => discountOf(item) > 0;

interface Selection {
  title: string;
  look: [Motif, Palette];
  /**
   * Tests the item's own price, not the discounted one: at 590 with 20 percent off, an item costs
   * 472 but stays out of the selection below 500.
   */
  holds: (item: MarketItem) => boolean;
}

const selections: Selection[] = [
  {title: 'Ofertas de la quincena', look: ['regalo', 'coral'], holds: isReduced},
  {title: 'Sin intereses', look: ['rayo', 'azul'], holds: () => true},
  {title: 'Regalos de menos de $500', look: ['regalo', 'lila'], holds: ({price}) => price < 500},
];

/**
 * Made from the untranslated title, so the id is the same in each language.
 */
const collectionId = (title: string) => `pcol_${toHandle(title)}`;

/** Describes the marketplace's hand-picked selections. Their pictures already contain the title. */
export const collectionsIn = (translate: Call['translate']): CommerceCollection[] =>
  selections.map(({title, look}) => {
    const banner = pageUrl(...look, translate(title));
    return {
      id: collectionId(title),
      title,
      metadata: {image: banner, banner_image: banner, icon: logo(...look).imageUrl},
    };
  });

const isInCollection = (item: MarketItem, id: string) =>
  selections.some(({title, holds}) => collectionId(title) === id && holds(item));

/** Returns the smallest instalment with which an item can be bought, and the number of instalments. */
function findLowestInstalment(item: MarketItem) {
  // Plans start from the discounted price, and those whose minimum lies above it are left out. The
  // plans are compared by their first instalment. If none applies, the result is undefined.
  const cents = discountedPriceOf(item);
  const [lowest] = plansWithoutFee
    .filter(({from = 0}) => cents >= from)
    .map(plan => termsOf(cents, plan, new Date()).instalments)
    .sort(([a], [b]) => (a?.cents ?? 0) - (b?.cents ?? 0));
  return lowest?.[0] && {amount: lowest[0].cents / 100, installments: lowest.length};
}

export const describeMarketItem = (item: MarketItem): MarketplaceProduct => ({
  productGroupUuid: item.product.uuid,
  name: item.product.title,
  price: item.price,
  icon: item.product.icon,
  productUrl: item.product.url ?? '',
  discounts: item.discounts,
  badgeTypes: ['MARKETPLACE_ZERO_APR'],
  asLowAsInstallment: findLowestInstalment(item),
});

/** The parameters by which the app filters and sorts lists of marketplace items. All are optional. */
interface Query {
  searchString?: string;
  /**
   * An item needs to match just one of these ids. A missing, null or empty list doesn't filter,
   * and the same goes for collections.
   */
  categories?: string[] | null;
  collections?: string[] | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  sortBy?: string;
  pageNumber?: number;
  itemsPerPage?: number;
}

function matchesQuery(item: MarketItem, query: Query): boolean {
  const {searchString = '', categories, collections: wanted, minPrice, maxPrice} = query;
  // Back to whole units, because minPrice and maxPrice are compared in them. Both limits are
  // inclusive.
  const price = discountedPriceOf(item) / 100;
  return (
    hasWords(item.product, searchString) &&
    (!categories?.length || categories.some(id => item.categories.includes(id))) &&
    (!wanted?.length || wanted.some(id => isInCollection(item, id))) &&
    price >= (minPrice ?? 0) &&
    price <= (maxPrice ?? Number.POSITIVE_INFINITY)
  );
}

/**
 * Returns a page of the items that match a query. `list` is the name of a list, because each has its own
 * order.
 */
export function findMarketItems(
  query: Query,
  list = 'search',
  from = marketItems,
): MarketplaceProduct[] {
  const {sortBy = '', pageNumber = 1, itemsPerPage = 10} = query;
  // The form is "price:desc". A direction other than "desc" sorts upwards, and a member other than
  // "price" falls back to the list's own order, where the direction has no effect.
  const [member, direction] = sortBy.split(':');
  const sign = direction === 'desc' ? -1 : 1;
  // Pages count from 1, and lower numbers are treated as 1. Page 3 with 10 items starts at index
  // 20, and a page past the end is empty.
  const start = (Math.max(pageNumber, 1) - 1) * itemsPerPage;
  return from
    .filter(item => matchesQuery(item, query))
    .sort((a, b) =>
      member === 'price'
        ? sign * (discountedPriceOf(a) - discountedPriceOf(b))
        : rankOf(list, a.product).localeCompare(rankOf(list, b.product)),
    )
    .slice(start, start + itemsPerPage)
    .map(describeMarketItem);
}

export const findReducedItems = (query: Query) =>
  findMarketItems(query, 'discounts', marketItems.filter(isReduced));
