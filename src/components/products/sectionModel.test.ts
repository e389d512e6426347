import type {AppSectionResponse} from '#/api/types/home';
import {filterSectionType} from './sectionModel';

const shop = {uuid: 's', title: 'Shop'};
const banner = {uuid: 'p', bannerUrl: 'https://a.example/'};

const categoriesResponse = {
  products: {
    s: {...shop, supportedInputs: [{type: 'BAR_CODE'}]},
    p: banner,
  },
  categories: {
    b: {uuid: 'b', name: 'Without products', productUuids: ['x']},
    c: {uuid: 'c', name: 'Shops', productUuids: ['x', 's']},
  },
  topLevelCategories: ['x', 'b', 'c'].map(categoryUuid => ({
    type: 'CATEGORY_ALIAS',
    categoryUuid,
  })),
};

test.each([
  ['products', {productsResponse: {products: [shop, banner]}}, ['s', 'p'], []],
  ['categories', {itemType: 'CATEGORY', categoriesResponse}, ['s', 'p'], ['Shops']],
  ['no items', {itemType: 'CATEGORY', categoriesResponse: {}}, [], []],
])(
  'converting a section with %s removes its empty categories',
  (_, response, products, categories) => {
    const section = filterSectionType(response as unknown as AppSectionResponse);
    expect(section.products.map(({uuid}) => uuid)).toEqual(products);
    expect(section.topLevelCategories.map(({name}) => name)).toEqual(categories);
  },
);
