import type {BadgeType} from '#/api/types/badge';
import type {Discount, Icon} from '#/api/types/home';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';

export interface MarketplaceProduct {
  productGroupUuid: string;
  name: string;
  /** The price in pesos. */
  price: number;
  icon?: Icon | null;
  productUrl: string;
  discounts: Discount[];
  badgeTypes?: BadgeType[] | null;
  asLowAsInstallment?: {amount: number; installments: number} | null;
}

export interface MarketplaceProducts {
  result: MarketplaceProduct[];
}

interface ProductPageRequest {
  pageNumber: number;
  itemsPerPage: number;
  maxPrice: number | null;
  minPrice: number | null;
  /** The property to sort by and the direction, such as "rank:asc". */
  sortBy: string;
}

export interface ProductSearchRequest {
  searchString: string;
  searchTypes: 'MARKETPLACE'[];
  categories: string[];
  collections: string[];
  pageNumber: number;
  itemsPerPage: number;
  maxPrice?: number | null;
  minPrice?: number | null;
  sortBy?: string;
}

export type DiscountedProductsRequest = ProductPageRequest;

export interface RecommendedProductsRequest extends ProductPageRequest {
  recommender: 'RECOMMENDED_FOR_YOU' | 'MOST_VIEWED' | 'BEST_SELLERS';
  categories: string[] | null;
  collections: string[] | null;
}

type SectionType = 'SLIDE_CAROUSEL' | 'GRID';

/** Determines the request with which the app fetches the items of a section. */
export type SectionDataSource =
  | 'CATEGORIES'
  | 'COLLECTIONS'
  | 'PRODUCTS'
  | 'DISCOUNTED_PRODUCTS'
  | 'RECOMMENDED_PRODUCTS'
  | 'MOST_VIEWED_PRODUCTS'
  | 'BEST_SELLER_PRODUCTS'
  | 'RECENTLY_VIEWED_PRODUCTS';

/** A text in several languages, by language code, such as "es" or "en". */
export type LocalisedText = Partial<Record<string, string>>;

export interface MarketplaceFilter {
  search?: string;
  categories?: string[];
  collections?: string[];
  minPrice?: number | null;
  maxPrice?: number | null;
}

export interface MarketplaceSection {
  id: string;
  title?: LocalisedText | null;
  type: SectionType;
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  maxItems?: number | null;
  columns: number;
  rows: number;
  hideItemsTitle?: boolean;
}

export interface MarketplaceSectionStructure {
  sections: MarketplaceSection[];
}

export interface CatalogFilter {
  index: number;
  filterString: LocalisedText;
  minPrice?: number | null;
  maxPrice?: number | null;
  sortBy?: string | null;
}

export interface CatalogFilters {
  categoryFilters: CatalogFilter[];
}

export interface InAppPaymentOptionsRequest {
  amount: Money;
  cartId: string;
}

export interface InAppPaymentOptions {
  paymentOptions: PaymentOption[];
}

export interface InAppLoanRequest extends InAppPaymentOptionsRequest {
  repaymentOptionUuid: string;
}

export interface InAppLoan {
  loanInfo: LoanInfo;
  isMarketplaceWebSignupPath: boolean;
}
