import type {AppSectionResponse, AppSectionStructure} from '#/api/types/home';
import {filterSectionType} from '#/components/products/sectionModel';
import {mapAppSection, mapInStoreSection} from './describeSection';

const entry: AppSectionStructure = {
  number: '2',
  productType: 'PRODUCT',
  sectionType: 'CAROUSEL',
  title: 'Shops',
  numberPlaceholderItems: 2,
};
const shop = {uuid: 's', title: 'Shop'};
const power = {uuid: 'p', name: 'Power', productUuids: ['s']};
const categories: AppSectionResponse = {
  itemType: 'CATEGORY',
  categoriesResponse: {
    categories: {p: power},
    products: {s: shop},
    topLevelCategories: [{type: 'CATEGORY_ALIAS', categoryUuid: 'p'}],
    icons: {},
  },
};

test.each([
  ['placeholders until it has loaded', {}, undefined, ['Shops', 'CAROUSEL', ['0', '1']]],
  ['its products', {}, {productsResponse: {products: [shop]}}, ['Shops', 'CAROUSEL', ['s']]],
  ['nothing if it is empty', {}, {productsResponse: null}, ['Shops', 'CAROUSEL', []]],
  ['its categories', {}, categories, ['Shops', 'CAROUSEL', ['p']]],
  [
    'the title and the layout of its own response',
    {},
    {title: 'Malls', sectionDisplayType: 'LIST'},
    ['Malls', 'LIST', []],
  ],
  ['a grid if it is the first', {number: '1'}, {sectionDisplayType: 'LIST'}, ['Shops', 'GRID', []]],
] as const)('an online section shows %s', (_, details, response, expected) => {
  const section = response && filterSectionType(response as AppSectionResponse);
  const description = mapAppSection({...entry, ...details}, section);
  expect([
    description.sectionTitle,
    description.sectionType,
    description.cardItems.map(({uuid}) => uuid),
  ]).toEqual(expected);
});

test('the first in-store section keeps the layout that the back end sends', () => {
  expect(mapInStoreSection({...entry, number: '1'}).sectionType).toBe('CAROUSEL');
});
