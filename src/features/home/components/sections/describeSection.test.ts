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
  [
    'an online section shows placeholders until it has loaded',
    {},
    undefined,
    ['Shops', 'CAROUSEL', ['0', '1']],
  ],
  [
    'an online section shows its products',
    {},
    {productsResponse: {products: [shop]}},
    ['Shops', 'CAROUSEL', ['s']],
  ],
  [
    'an online section without products shows no cards',
    {},
    {productsResponse: null},
    ['Shops', 'CAROUSEL', []],
  ],
  ['an online section shows its categories', {}, categories, ['Shops', 'CAROUSEL', ['p']]],
  [
    'the response for a section replaces the title and the layout from the list of sections',
    {},
    {title: 'Malls', sectionDisplayType: 'LIST'},
    ['Malls', 'LIST', []],
  ],
  [
    'the first online section is always a grid',
    {number: '1'},
    {sectionDisplayType: 'LIST'},
    ['Shops', 'GRID', []],
  ],
] as const)('%s', (_, details, response, expected) => {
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
