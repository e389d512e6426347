import type {AppSectionStructure, CardMainSectionType} from '#/api/types/home';
import type {
  CategoryModel,
  MenuModel,
  ProductModel,
  SectionModel,
} from '#/components/products/sectionModel';
import {getPlaceholderProducts, type PlaceholderProduct} from '../getPlaceholderProducts';

export type SectionItem = ProductModel | CategoryModel | MenuModel | PlaceholderProduct;

/** The content of a section: its cards, or placeholders while it is loading. */
interface DescribedSection {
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

/**
 * Describes a section of the online view. The first section is always a grid, whatever the back end sends.
 */
export function mapAppSection(
  entry: AppSectionStructure,
  section?: SectionModel,
): DescribedSection {
  const description = mapInStoreSection(entry, section);
  return entry.number === '1' ? {...description, sectionType: 'GRID'} : description;
}
