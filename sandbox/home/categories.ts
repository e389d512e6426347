/*
 * Converts nested categories to a flat response in which icons, products and categories are stored
 * in maps by uuid and refer to each other by these uuids. One pass over the categories fills the
 * maps, and the optional menu is added at the end. References match because both sides derive the
 * uuid from the same text, so a change to how one side builds that text has to be made on the
 * other side too.
 */
import type {CategoriesResponse, Icon, Product} from '../../src/api/types/home';
import {uuidOf} from './uuidOf';

/**
 * The nested form in which categories are written down, with complete products and icons.
 */
export interface CategoryContent {
  name: string;
  icon: Icon;
  products: Product[];
  /**
   * Reaches the response unchanged, since just `icon` and `products` are taken out of a category
   * before it is copied.
   */
  disabled?: boolean;
}

/**
 * An entry that groups further categories. It has a name and icon of its own but no products.
 */
interface MenuContent {
  name: string;
  icon: Icon;
  categories: CategoryContent[];
}

/** Builds the response for a section of categories. `menu` holds those that aren't at the top level. */
export function describeCategories(
  topLevel: CategoryContent[],
  menu?: MenuContent,
): CategoriesResponse {
  // The top-level entries are made before the categories they point to are stored. They must use
  // `uuidOf(name)` just like the loop below, or they would point to nothing.
  const response: CategoriesResponse = {
    icons: {},
    products: {},
    categories: {},
    topLevelCategories: topLevel.map(({name}) => ({
      type: 'CATEGORY_ALIAS',
      categoryUuid: uuidOf(name),
    })),
  };
  // Stores an icon and returns its uuid. Icons with the same `imageUrl` share one entry, and the
  // last one stored replaces the others, even if its remaining fields differ.
  const keepIcon = (icon: Icon): string => {
    const uuid = uuidOf(icon.imageUrl);
    response.icons[uuid] = icon;
    return uuid;
  };
  // Categories of the menu are stored like the top-level ones, because the menu entry contains
  // nothing but their uuids.
  for (const {icon, products, ...category} of [...topLevel, ...(menu?.categories ?? [])]) {
    const uuid = uuidOf(category.name);
    const productUuids = products.map(product => product.uuid);
    response.categories[uuid] = {...category, uuid, iconUuid: keepIcon(icon), productUuids};
    for (const {icon: productIcon, ...product} of products) {
      // A product listed in several categories is stored once, with the later copy replacing the
      // earlier one. A product without an icon gets an undefined `iconUuid`.
      response.products[product.uuid] = {
        ...product,
        iconUuid: productIcon && keepIcon(productIcon),
      };
    }
  }
  // The menu comes after all top-level categories. The prefix in the text for its uuid keeps it
  // apart from a category with the same name.
  if (menu) {
    response.topLevelCategories.push({
      type: 'MENU',
      uuid: uuidOf(`menú ${menu.name}`),
      name: menu.name,
      iconUuid: keepIcon(menu.icon),
      productCategoryUuids: menu.categories.map(({name}) => uuidOf(name)),
    });
  }
  return response;
}
