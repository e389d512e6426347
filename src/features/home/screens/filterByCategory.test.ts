import {filterByCategory} from './filterByCategory';

const products = [
  {uuid: 'lamp', title: 'Lamp', marketplaceCategories: ['Home', 'Sale']},
  {uuid: 'ball', title: 'Ball', marketplaceCategories: ['Sports', 'Sale']},
  {uuid: 'book', title: 'Book', marketplaceCategories: null},
];

test.each([
  ['without a chosen category, all products are shown', true, null, 0, ['lamp', 'ball', 'book']],
  ['with a chosen category, only its products are shown', true, 'Sale', 2, ['lamp', 'ball']],
  [
    'if the chosen category has no products, all products are shown',
    true,
    'Garden',
    0,
    ['lamp', 'ball', 'book'],
  ],
  ['without pills, all products are shown', false, 'Sale', 0, ['lamp', 'ball', 'book']],
])('%s', (_, hasPills, chosen, selectedIndex, shown) => {
  const filtered = filterByCategory(products, hasPills, chosen);
  expect(filtered.pillTexts).toEqual(hasPills ? ['Home', 'Sale', 'Sports'] : []);
  expect(filtered.selectedIndex).toBe(selectedIndex);
  expect(filtered.shownProducts.map(({uuid}) => uuid)).toEqual(shown);
});
