import type {
  AppSectionNumber,
  AppSectionResponse,
  AppSectionStructure,
  CardMainSectionType,
  Product,
} from '../../src/api/types/home';
import {toMoney} from '../ledger/money';
import {shelves} from '../market/shelves';
import {giftCards, owedFor, priceOfOffer, serviceCategories, services, topUps} from './billers';
import {goods, goodsByCategory} from './goods';
import {logo, pageUrl} from './pictures';
import {hasOwnSite, otherShop, physicalShops, restaurants, webShops} from './shops';
import {uuidOf} from './uuidOf';

export interface Section extends AppSectionResponse {
  number: AppSectionNumber;
  title: string;
  sectionDisplayType: CardMainSectionType;
}

function productSection(
  number: AppSectionNumber,
  title: string,
  sectionDisplayType: CardMainSectionType,
  products: Product[],
  details: Omit<AppSectionResponse, 'title' | 'sectionDisplayType'> = {},
): Section {
  return {
    number,
    title,
    sectionDisplayType,
    itemType: 'PRODUCT',
    productsResponse: {products},
    ...details,
  };
}

const findByTitle = (products: Product[], ...titles: string[]) =>
  products.filter(({title}) => titles.includes(title));

/** A home screen item with which the user pays an earlier bill or top-up again. */
const offerAgain = (
  product: Product,
  text: string,
  accountNumber: string,
  cents: number,
): Product => ({
  ...product,
  secondaryText: {text, styles: {color: '#767474'}},
  billPresetProperties: {accountNumber, amount: toMoney(cents)},
});

const serviceProducts = serviceCategories.flatMap(({products}) => products);

const billAgain = (title: string, accountNumber: string): Product[] =>
  findByTitle(serviceProducts, title).map(service =>
    offerAgain(service, 'casa', accountNumber, owedFor(accountNumber)),
  );

/** A home screen item with which the user buys an earlier top-up again. */
const topUpAgain = (accountNumber: string, pesos: number): Product[] =>
  topUps.slice(0, 1).map(({children, ...carrier}) => {
    const offers = children?.filter(offer => priceOfOffer(offer) === pesos);
    return offerAgain({...carrier, children: offers}, 'mamá', accountNumber, pesos * 100);
  });

export const paidBills: Product[] = [
  ...billAgain('Luz Serrana', '100 200 300 486'),
  ...topUpAgain('55 8765 4321', 100),
  ...billAgain('Red Papalote', '55 5550 0399'),
  ...billAgain('Aguas de Anáhuac', '10200215'),
];

/** A shop's offer. `title` is the title of the offer, and `merchantName` the name of the shop. */
const weekOffer: Product = {
  ...findByTitle(webShops, 'Electro Mezquite')[0],
  uuid: uuidOf('oferta de la semana'),
  title: 'Estrena hoy y paga en 6 quincenas',
  merchantName: 'Electro Mezquite',
  priceProperties: null,
  bannerUrl: pageUrl('regalo', 'lila', 'Estrena hoy y paga en 6 quincenas'),
};

/** The sections of the home screen's online view, from top to bottom. */
export const onlineSections = (recentlyVisited: Product[], hasPaidBills: boolean): Section[] => [
  {
    number: '1',
    title: 'Paga tus servicios',
    sectionDisplayType: 'GRID',
    itemType: 'CATEGORY',
    categoriesResponse: services,
    sectionType: 'PRIORITY_CATEGORIES',
    categoryProductDisplayType: 'ROW',
  },
  productSection('11', 'Vuelve a pagar', 'SNAP_CAROUSEL', hasPaidBills ? paidBills : [], {
    sectionType: 'SUGGESTED',
  }),
  // A section of this type without items shows the bills that the user wants to be reminded of.
  productSection('8', 'Tus recibos', 'MEDIUM_BANNER', []),
  productSection('4', 'Promociones', 'BANNER', [
    weekOffer,
    ...findByTitle(webShops, 'Moda Bugambilia', 'Casa Jacaranda', 'Electro Mezquite'),
  ]),
  productSection('2', 'Tiendas para ti', 'SNAP_CAROUSEL', webShops.slice(0, 8), {
    secondarySection: {
      title: 'Todas las tiendas',
      displayType: 'LIST',
      products: webShops,
    },
  }),
  productSection('3', 'Visto hace poco', 'CAROUSEL', recentlyVisited, {
    sectionType: 'RECENTLY_VISITED',
  }),
  productSection('5', 'Recarga tu celular', 'LARGE_GRID', topUps, {
    secondarySectionScreenName: 'SeeAllTopupsAndServicesScreen',
  }),
  productSection('6', 'Lo mejor del mercado', 'INDIVIDUAL_PRODUCTS', goods.slice(0, 6), {
    sectionType: 'MARKETPLACE',
  }),
  {
    number: '7',
    title: 'Compra por categoría',
    sectionDisplayType: 'PILL_LIST',
    itemType: 'CATEGORY',
    categoriesResponse: goodsByCategory,
    categoryProductDisplayType: 'CARD',
    showPillSelector: true,
  },
  productSection(
    '9',
    'Date un gusto',
    'TALL_BANNER',
    findByTitle(webShops, 'Viajes Golondrina', 'Deportes Jaguar', 'Belleza Nácar'),
    {
      badge: 'VIP_ZERO_APR',
    },
  ),
  productSection('10', 'Tarjetas de regalo', 'CAROUSEL', giftCards, {
    secondarySection: {
      title: 'Todas las tarjetas',
      displayType: 'INDIVIDUAL_PRODUCTS',
      products: giftCards,
    },
  }),
  productSection('12', 'Lo más buscado', 'LIST', [...webShops.slice(8), ...goods.slice(1, 4)]),
];

/** The sections of the home screen's in-store view, from top to bottom. */
export const inStoreSections: Section[] = [
  productSection('21', 'Cerca de ti', 'LARGE_GRID', physicalShops.slice(0, 6)),
  productSection('22', 'Más tiendas', 'CAROUSEL', [...physicalShops.slice(4), otherShop]),
  productSection('24', 'Para el antojo', 'SNAP_CAROUSEL', restaurants),
  productSection('25', 'Paga en el mostrador', 'BANNER', [
    {
      ...otherShop,
      uuid: uuidOf('mostrador'),
      title: 'Súper Tianguis Azul',
      icon: logo('bolsa', 'cielo', 'TA'),
    },
    ...findByTitle(physicalShops, 'Farmacia La Ceiba', 'Abarrotes Doña Lupe'),
  ]),
];

/** The in-store view on iPhones, which can't pay at a counter. It only has shops with a website. */
export const inStoreSectionsForIPhone: Section[] = [
  productSection('21', 'Cerca de ti', 'LARGE_GRID', physicalShops.filter(hasOwnSite)),
  productSection('22', 'Más tiendas', 'CAROUSEL', [...restaurants.filter(hasOwnSite), otherShop]),
];

/** Lists the sections of a view without their items, which the app requests later. */
export const describeStructure = (sections: Section[]): AppSectionStructure[] =>
  sections.map(({categoriesResponse, itemType, number, productsResponse, ...section}) => ({
    number,
    title: section.title,
    productType: itemType ?? 'PRODUCT',
    sectionType: section.sectionDisplayType,
    numberPlaceholderItems: (
      categoriesResponse?.topLevelCategories ??
      productsResponse?.products ??
      []
    ).length,
  }));

export const allProducts = new Map(
  [
    ...physicalShops,
    ...webShops,
    ...restaurants,
    ...topUps,
    ...giftCards,
    ...shelves.flatMap(({subcategories}) => Object.values(subcategories).flat()),
    ...serviceProducts,
  ].map(product => [product.uuid, product]),
);
