import type {AppSectionResponse} from '#/api/types/home';
import {filterSectionType} from './sectionModel';

const shop = {uuid: 's', title: 'Shop'};
const banner = {uuid: 'p', bannerUrl: 'https://a.example/'};
const productWithoutTitle = {uuid: 'n'};

const categoriesResponse = {
  products: {
    n: productWithoutTitle,
    x: null,
    s: {...shop, supportedInputs: [{type: 'BAR_CODE'}]},
    p: banner,
  },
  categories: {
    x: null,
    a: {uuid: 'a', productUuids: ['s']},
    b: {uuid: 'b', name: 'Without products'},
    c: {uuid: 'c', name: 'Shops', productUuids: ['x', 's']},
  },
  topLevelCategories: ['x', 'a', 'b', 'c'].map(categoryUuid => ({
    type: 'CATEGORY_ALIAS',
    categoryUuid,
  })),
};

test.each([
  ['products', {productsResponse: {products: [productWithoutTitle, shop, banner]}}, ['s', 'p'], []],
  ['categories', {itemType: 'CATEGORY', categoriesResponse}, ['s', 'p'], ['Shops']],
  ['no items', {itemType: 'CATEGORY', categoriesResponse: {}}, [], []],
])(
  'converting a section with %s removes its invalid items',
  (_, response, products, categories) => {
    const section = filterSectionType(response as unknown as AppSectionResponse);
    expect(section.products.map(({uuid}) => uuid)).toEqual(products);
    expect(section.topLevelCategories.map(({name}) => name)).toEqual(categories);
  },
);
