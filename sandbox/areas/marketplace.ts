import type {
  CatalogFilter,
  DiscountedProductsRequest,
  MarketplaceSection,
  RecommendedProductsRequest,
} from '../../src/api/types/marketplace';
import {draftLoan, planOptions} from '../ledger/ledger';
import {centsOf} from '../ledger/money';
import {plansWithoutFee} from '../ledger/plans';
import {cartOf} from '../market/carts';
import {
  describeMarketItem,
  findMarketItem,
  findMarketItems,
  findReducedItems,
  type MarketItem,
} from '../market/catalogue';
import {get, post} from '../operation';
import {perUser} from '../users';

const carousel = (
  id: string,
  title: MarketplaceSection['title'],
  source: MarketplaceSection['source'],
  columns = 2,
): MarketplaceSection => ({
  type: 'SLIDE_CAROUSEL',
  columns,
  rows: 1,
  maxItems: 10,
  id,
  title,
  source,
});

const grid = {type: 'GRID', columns: 2, rows: 2} as const;

const sections: MarketplaceSection[] = [
  carousel('categorias', {es: 'Categorías', en: 'Categories'}, 'CATEGORIES', 4),
  {
    ...grid,
    id: 'colecciones',
    source: 'COLLECTIONS',
    columns: 1,
    maxItems: 1,
    hideItemsTitle: true,
  },
  carousel('para-ti', {es: 'Para ti', en: 'For you'}, 'RECOMMENDED_PRODUCTS'),
  carousel('vistos', {es: 'Visto hace poco', en: 'Seen lately'}, 'RECENTLY_VIEWED_PRODUCTS'),
  carousel('ofertas', {es: 'Ofertas', en: 'Deals'}, 'DISCOUNTED_PRODUCTS'),
  {
    ...grid,
    id: 'menos-de-500',
    title: {es: 'Por menos de $500', en: 'For less than $500'},
    source: 'PRODUCTS',
    filter: {maxPrice: 500},
    maxItems: 4,
  },
  carousel('mas-vendidos', {es: 'Lo más vendido', en: 'Best sellers'}, 'BEST_SELLER_PRODUCTS'),
  carousel('mas-vistos', {es: 'Lo más visto', en: 'Most viewed'}, 'MOST_VIEWED_PRODUCTS'),
];

const categoryFilters: CatalogFilter[] = [
  {
    filterString: {es: 'Menor precio', en: 'Lowest price'},
    sortBy: 'price:asc',
  },
  {
    filterString: {es: 'Mayor precio', en: 'Highest price'},
    sortBy: 'price:desc',
  },
  {filterString: {es: 'Menos de $500', en: 'Less than $500'}, maxPrice: 500},
  {
    filterString: {es: 'De $500 a $2,000', en: 'From $500 to $2,000'},
    minPrice: 500,
    maxPrice: 2000,
  },
  {filterString: {es: 'Más de $2,000', en: 'More than $2,000'}, minPrice: 2000},
].map((filter, index) => ({index, ...filter}));

/** The items that the user has viewed, the latest first. */
const viewsOf = perUser<MarketItem[]>(() => []);

export const operations = [
  get('marketplace/home/structure', () => ({sections})),
  get('marketplace/get-filter-config', () => ({categoryFilters})),

  post('marketplace/get-discounted-products', ({body}) => ({
    result: findReducedItems(body as unknown as DiscountedProductsRequest),
  })),
  post('marketplace/get-recommended-products', ({body}) => {
    const {recommender, ...request} = body as unknown as RecommendedProductsRequest;
    return {result: findMarketItems(request, recommender)};
  }),

  post('marketplace/create-product-viewed-event', ({user, body}) => {
    const item = findMarketItem(body.productId);
    if (item) {
      const views = viewsOf(user);
      views.splice(0, views.length, item, ...views.filter(other => other !== item));
    }
  }),
  post('marketplace/get-recently-viewed-products', ({user}) => ({
    result: viewsOf(user).map(describeMarketItem),
  })),

  post('loan/in-app-bnpl/payment-options', ({user, body}) => ({
    paymentOptions: planOptions(user, centsOf(body.amount), plansWithoutFee),
  })),
  post('loan/in-app-bnpl', ({user, body}) => {
    const {id, title, item} = cartOf(user, String(body.cartId));
    const purchase = {title, icon: item.product.icon, marketplaceCartId: id};
    return {
      loanInfo: draftLoan(user, String(body.repaymentOptionUuid), purchase),
      isMarketplaceWebSignupPath: false,
    };
  }),
];

export const english = {
  'Ofertas de la quincena': 'Deals of the fortnight',
  'Regalos de menos de $500': 'Gifts for less than $500',
  Audio: 'Audio',
  Cómputo: 'Computers',
  'Celulares y relojes': 'Phones and watches',
  Cámaras: 'Cameras',
  Cocina: 'Kitchen',
  Sala: 'Living room',
  Iluminación: 'Lighting',
  Herramientas: 'Tools',
  Ropa: 'Clothes',
  Calzado: 'Shoes',
  Accesorios: 'Accessories',
  Ciclismo: 'Cycling',
  Ejercicio: 'Exercise',
  Videojuegos: 'Video games',
  Juguetes: 'Toys',
  Alimento: 'Food',
  Casas: 'Houses',
  Piel: 'Skin',
  Fragancias: 'Fragrances',
};
