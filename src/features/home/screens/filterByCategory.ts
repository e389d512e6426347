import type {Product} from '#/api/types/home';

/**
 * The marketplace categories to choose from, and the products in the chosen one. The choice stays in the
 * store for the next list of products, and is ignored where it isn't available.
 */
export function filterByCategory<Item extends Product>(
  products: Item[],
  hasPills: boolean | undefined,
  chosenCategory: string | null,
) {
  const categoriesOf = (product: Item) => product.marketplaceCategories ?? [];
  const pillTexts = hasPills ? [...new Set(products.flatMap(categoriesOf))] : [];
  const isChosen = (text: string) => text === chosenCategory;
  // The first pill, which shows everything, isn't among the texts.
  const selectedIndex = pillTexts.findIndex(isChosen) + 1;
  return {
    pillTexts,
    selectedIndex,
    shownProducts: selectedIndex
      ? products.filter(product => categoriesOf(product).some(isChosen))
      : products,
  };
}
