import type {Product} from '../../src/api/types/home';
import {accountOf} from '../ledger/ledger';
import type {User} from '../users';
import type {Section} from './sections';

export const hasCredit = (user: User): boolean => accountOf(user).limit > 0;

/** Disables a product that is only sold on credit. Bills and top-ups can also be paid at once. */
const disableIfSoldOnCredit = (product: Product): Product =>
  product.ott || product.isMarketplace ? {...product, disabled: true} : product;

export const adaptProduct = (user: User, product: Product): Product =>
  hasCredit(user) ? product : disableIfSoldOnCredit(product);

/** Applies `change` to every product of a section. */
export const mapProducts = (
  {categoriesResponse, productsResponse, secondarySection, ...section}: Section,
  change: (product: Product) => Product,
): Section => ({
  ...section,
  categoriesResponse: categoriesResponse && {
    ...categoriesResponse,
    products: Object.fromEntries(
      Object.entries(categoriesResponse.products).map(([uuid, product]) => [uuid, change(product)]),
    ),
  },
  productsResponse: productsResponse && {products: productsResponse.products.map(change)},
  secondarySection: secondarySection && {
    ...secondarySection,
    products: secondarySection.products.map(change),
  },
});

/** Users without credit see the shops but can't open them, and get no offers. */
export const adaptSections = (user: User, sections: Section[]): Section[] =>
  hasCredit(user)
    ? sections
    : sections
        .filter(({sectionDisplayType}) => !sectionDisplayType.endsWith('BANNER'))
        .map(section => mapProducts(section, disableIfSoldOnCredit));
