import type {Product} from '#/api/types/home';

/**
 * Returns the categories for the pills above a list of products, and the products in the chosen category. If
 * no pill has that category, all products are shown.
 */
export function filterByCategory<Item extends Product>(
  products: Item[],
  hasPills: boolean | undefined,
  chosenCategory: string | null,
) {
  const categoriesOf = (product: Item) => product.marketplaceCategories ?? [];
  const pillTexts = hasPills ? [...new Set(products.flatMap(categoriesOf))] : [];
  const isChosen = (text: string) => text === chosenCategory;
  // Index 0 is the pill that shows all products. It isn't in `pillTexts`.
  const selectedIndex = pillTexts.findIndex(isChosen) + 1;
  return {
    pillTexts,
    selectedIndex,
    shownProducts: selectedIndex
      ? products.filter(product => categoriesOf(product).some(isChosen))
      : products,
  };
}
