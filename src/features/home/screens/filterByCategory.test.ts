import {filterByCategory} from './filterByCategory';

const products = [
  {uuid: 'lamp', title: 'Lamp', marketplaceCategories: ['Home', 'Sale']},
  {uuid: 'ball', title: 'Ball', marketplaceCategories: ['Sports', 'Sale']},
  {uuid: 'book', title: 'Book', marketplaceCategories: null},
];

test.each([
  ['nothing is chosen', true, null, 0, ['lamp', 'ball', 'book']],
  ['a category is chosen', true, 'Sale', 2, ['lamp', 'ball']],
  [
    'the category chosen on another screen has no products here',
    true,
    'Garden',
    0,
    ['lamp', 'ball', 'book'],
  ],
  ['there are no pills with which to undo the choice', false, 'Sale', 0, ['lamp', 'ball', 'book']],
])('the products and pills shown when %s', (_, hasPills, chosen, selectedIndex, shown) => {
  const filtered = filterByCategory(products, hasPills, chosen);
  expect(filtered.pillTexts).toEqual(hasPills ? ['Home', 'Sale', 'Sports'] : []);
  expect(filtered.selectedIndex).toBe(selectedIndex);
  expect(filtered.shownProducts.map(({uuid}) => uuid)).toEqual(shown);
});
