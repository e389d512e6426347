import type {AppSectionResponse} from '#/api/types/home';
import {filterSectionType} from './sectionModel';

const shop = {uuid: 's', title: 'Shop'};
const picture = {uuid: 'p', bannerUrl: 'https://a.example/'};
const nameless = {uuid: 'n'};
const scan = {type: 'BAR_CODE'};

test.each([
  ['products', {productsResponse: {products: [nameless, shop, picture]}}],
  [
    'categories',
    {
      itemType: 'CATEGORY',
      categoriesResponse: {
        products: {n: nameless, x: null, s: {...shop, supportedInputs: [scan]}, p: picture},
        categories: {
          x: null,
          a: {uuid: 'a', productUuids: ['s']},
          b: {uuid: 'b', name: 'No products'},
          c: {uuid: 'c', name: 'Shops', productUuids: ['x', 's']},
        },
        topLevelCategories: ['x', 'a', 'b', 'c'].map(categoryUuid => ({
          type: 'CATEGORY_ALIAS',
          categoryUuid,
        })),
      },
    },
  ],
  ['nothing at all', {itemType: 'CATEGORY', categoriesResponse: {}}],
])('of a section with %s, only an entry that can not be read is hidden', (kind, response) => {
  const section = filterSectionType(response as unknown as AppSectionResponse);
  expect(section.products.map(({uuid}) => uuid)).toEqual(
    kind === 'nothing at all' ? [] : ['s', 'p'],
  );
  expect(section.topLevelCategories.map(({name}) => name)).toEqual(
    kind === 'categories' ? ['Shops'] : [],
  );
});
