import type {AppSectionStructure, CardMainSectionType} from '#/api/types/home';
import {
  getPlaceholderProducts,
  type PlaceholderProduct,
} from '#/components/products/getPlaceholderProducts';
import type {
  CategoryModel,
  MenuModel,
  ProductModel,
  SectionModel,
} from '#/components/products/sectionModel';

export type SectionItem = ProductModel | CategoryModel | MenuModel | PlaceholderProduct;

/** How to draw a section, or its placeholder while it loads. */
export interface DescribedSection {
  sectionTitle: string;
  sectionType: CardMainSectionType;
  cardItems: SectionItem[];
}

export function mapInStoreSection(
  entry: AppSectionStructure,
  section?: SectionModel,
): DescribedSection {
  const itemType = section?.itemType ?? entry.productType;
  const items = itemType === 'PRODUCT' ? section?.products : section?.topLevelCategories;
  return {
    sectionTitle: section?.title || entry.title || '',
    sectionType: section?.sectionDisplayType ?? entry.sectionType,
    cardItems: items ?? getPlaceholderProducts(entry.numberPlaceholderItems),
  };
}

/** Online, the first section is a grid whatever the back end says. */
export function mapAppSection(
  entry: AppSectionStructure,
  section?: SectionModel,
): DescribedSection {
  const described = mapInStoreSection(entry, section);
  return entry.number === '1' ? {...described, sectionType: 'GRID'} : described;
}
