import type {Product} from '#/api/types/home';

/**
 * Returns the marketplace categories to choose from, and the products in the chosen one. The choice also
 * applies to the next list of products. A list without the chosen category shows all its products.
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
