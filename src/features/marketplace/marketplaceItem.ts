import type {CommerceCategory, CommerceCollection} from '#/api/types/commerce';
import type {Discount} from '#/api/types/home';
import type {MarketplaceProduct, MarketplaceSection} from '#/api/types/marketplace';

export type ItemType = 'PRODUCT' | 'CATEGORY' | 'COLLECTION';

/** An item of a section, the catalogue or the search: a product, a category or a collection of products. */
export interface MarketplaceItem {
  uuid: string;
  type: ItemType;
  name: string;
  editorialImageUrl?: string;

  // Only set for categories and collections.
  iconImageUrl?: string;
  iconBackgroundColor?: string;
  bannerImageUrl?: string;
  children?: MarketplaceItem[];

  // Only set for products.
  /** The price in pesos, before discounts. */
  price?: number;
  url?: string;
  discounts?: Discount[] | null;
  asLowAsInstallment?: MarketplaceProduct['asLowAsInstallment'];
  badgeTypes?: NonNullable<MarketplaceProduct['badgeTypes']>;
}

/** A section of the marketplace tab. Its items are fetched separately. */
export interface MarketplaceHomeSectionModel extends MarketplaceSection {
  items?: MarketplaceItem[];
  /** Why the section's items couldn't be fetched. */
  itemsError?: string | null;
}

export const toProductItem = (product: MarketplaceProduct): MarketplaceItem => ({
  uuid: product.productGroupUuid,
  type: 'PRODUCT',
  name: product.name,
  price: product.price,
  editorialImageUrl: product.icon?.imageUrl,
  url: product.productUrl,
  discounts: product.discounts,
  asLowAsInstallment: product.asLowAsInstallment,
});

const readText = (metadata: Record<string, unknown> | null | undefined, member: string) => {
  const value = metadata?.[member];
  return typeof value === 'string' ? value : undefined;
};

const readPictures = (metadata: Record<string, unknown> | null | undefined) => ({
  editorialImageUrl: readText(metadata, 'image'),
  iconImageUrl: readText(metadata, 'icon'),
  iconBackgroundColor: readText(metadata, 'iconBackgroundColor'),
});

export const toCategoryItem = (category: CommerceCategory): MarketplaceItem => ({
  uuid: category.id,
  type: 'CATEGORY',
  name: category.name,
  ...readPictures(category.metadata),
  children: category.category_children?.map(({id, name}) => ({uuid: id, type: 'CATEGORY', name})),
});

export const toCollectionItem = ({id, title, metadata}: CommerceCollection): MarketplaceItem => ({
  uuid: id,
  type: 'COLLECTION',
  name: title,
  ...readPictures(metadata),
  bannerImageUrl: readText(metadata, 'banner_image'),
});
