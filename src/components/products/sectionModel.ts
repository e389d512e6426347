import type {
  AppSectionNumber,
  AppSectionResponse,
  CategoriesResponse,
  Category,
  Icon,
  Menu,
  Product,
} from '#/api/types/home';
import {
  maybeMapSupportedInputs,
  type WithAugmentedInputs,
} from '#/components/products/billerInputs';

export interface CategoryModel extends Category {
  type?: 'CATEGORY_ALIAS';
  icon?: Icon;
}

/** A menu of categories. Only menus have `productCategoryUuids`. */
export interface MenuModel extends Menu {
  name: string;
  productCategoryUuids: string[];
  icon?: Icon;
}

export type ProductModel = Omit<WithAugmentedInputs<Product>, 'children'> & {
  children?: ProductModel[] | null;
};

interface SectionItems {
  categories: Record<string, CategoryModel>;
  topLevelCategories: (CategoryModel | MenuModel)[];
  products: ProductModel[];
}

/** A section of the home screen: the response from the back end, with its items. */
export type SectionModel = AppSectionResponse &
  SectionItems & {
    /** Whether the section belongs to the in-store view, whose products are bought in physical shops. */
    inStore?: boolean;
  };

export interface AppSection {
  number: AppSectionNumber;
  section: SectionModel;
}

const NO_ITEMS: SectionItems = {categories: {}, topLevelCategories: [], products: []};

type Icons = CategoriesResponse['icons'];

const iconOf = (item: {iconUuid?: string | null}, icons: Icons): Icon | undefined =>
  item.iconUuid ? icons[item.iconUuid] : undefined;

const getProductModel = (product: Product, icons: Icons): ProductModel => ({
  ...maybeMapSupportedInputs(product),
  icon: iconOf(product, icons),
  children: product.children?.map(child => getProductModel(child, icons)) ?? null,
});

const getMenuModel = (menu: Menu, categories: object, icons: Icons): MenuModel => ({
  ...menu,
  name: menu.name ?? '',
  productCategoryUuids: menu.productCategoryUuids?.filter(uuid => uuid in categories) ?? [],
  icon: iconOf(menu, icons),
});

/** Removes categories without products, and all references to these categories. */
function filterCategorySection(response: CategoriesResponse): SectionItems {
  const icons = response.icons ?? {};
  const products = response.products ?? {};
  const categories: Record<string, CategoryModel> = {};
  for (const [uuid, category] of Object.entries(response.categories ?? {})) {
    const productUuids = category.productUuids.filter(productUuid => productUuid in products);
    if (productUuids.length > 0) {
      categories[uuid] = {...category, productUuids, icon: iconOf(category, icons)};
    }
  }
  return {
    categories,
    topLevelCategories: (response.topLevelCategories ?? []).flatMap(entry => {
      if (entry.type === 'CATEGORY_ALIAS') {
        const category = categories[entry.categoryUuid];
        return category ? {...category, type: entry.type} : [];
      }
      return entry.type === 'MENU' ? getMenuModel(entry, categories, icons) : [];
    }),
    products: Object.entries(products).map(([uuid, product]) => ({
      ...getProductModel(product, icons),
      uuid,
    })),
  };
}

/** Converts the masks in the `supportedInputs` of a product and its children for text fields. */
export const convertProduct = (product: Product): ProductModel => ({
  ...maybeMapSupportedInputs(product),
  children: product.children?.map(convertProduct),
});

/** If two products have the same uuid, only the last one is kept. */
const filterIndividualProducts = (products: Product[]): SectionItems => ({
  ...NO_ITEMS,
  products: [...new Map(products.map(product => [product.uuid, convertProduct(product)])).values()],
});

/** Converts a section of the home screen from the back end's format, and removes its empty categories. */
export function filterSectionType(response: AppSectionResponse): SectionModel {
  const {categoriesResponse, itemType, productsResponse, secondarySection} = response;
  const items =
    itemType === 'CATEGORY'
      ? categoriesResponse
        ? filterCategorySection(categoriesResponse)
        : NO_ITEMS
      : filterIndividualProducts(productsResponse?.products ?? []);
  return {
    ...items,
    ...response,
    ...(secondarySection?.products && {
      secondarySection: {
        ...secondarySection,
        products: secondarySection.products.map(convertProduct),
      },
    }),
  };
}
