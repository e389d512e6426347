import type {BadgeType, BadgeV2} from '#/api/types/badge';
import type {PromotionBanner, ServerTextStyle} from '#/api/types/banner';
import type {DisplayValue, Money} from '#/api/types/money';
import type {ServerAction} from '#/api/types/serverAction';

export type ItemType = 'PRODUCT' | 'CATEGORY';

export type AppSectionNumber =
  | '1'
  | '2'
  | '3'
  | '4'
  | '5'
  | '6'
  | '7'
  | '8'
  | '9'
  | '10'
  | '11'
  | '12'
  | '13'
  | '14'
  | '15'
  | '16'
  | '17'
  | '18'
  | '19'
  | '20'
  | '21'
  | '22'
  | '24'
  | '25';

export type SectionDataSource =
  'PRIORITY_CATEGORIES' | 'SUGGESTED' | 'RECENTLY_VISITED' | 'MARKETPLACE';

/** The layout of a section. */
export type CardMainSectionType =
  | 'CAROUSEL'
  | 'SNAP_CAROUSEL'
  | 'PILL_LIST'
  | 'BANNER'
  | 'TALL_BANNER'
  | 'LARGE_GRID'
  | 'GRID'
  | 'LIST'
  | 'MEDIUM_BANNER'
  | 'INDIVIDUAL_PRODUCTS';

type CategoryProductDisplayType = 'ROW' | 'CARD';

/** A section without its items, which the app fetches later. */
export interface AppSectionStructure {
  number: AppSectionNumber;
  productType: ItemType;
  sectionType: CardMainSectionType;
  title: string;
  numberPlaceholderItems: number;
}

/** The sections of the home screen, from top to bottom. */
export interface AppSectionsStructureResponse {
  sectionsStructure: AppSectionStructure[];
}

export interface Icon {
  imageUrl: string;
  /** The back end misspells this name. */
  backgoundImageUrl?: string | null;
  backgroundColorHex?: string | null;
  backgroundAlpha?: number | null;
  foregroundColorHex?: string | null;
  label?: string | null;
}

export type BillerInputType = 'PHONE_NUMBER' | 'ACCOUNT_NUMBER' | 'BAR_CODE';

/** A way to identify the user's account at a biller, such as a phone number or a barcode. */
export interface BillerInput {
  type: BillerInputType;
  /**
   * The format of the account number. "9" stands for a digit, "X" for any character. Everything after "?" is
   * optional.
   */
  mask: string;
  /** "ALPHANUMERIC" if the account number can contain letters. With all other values, it has only digits. */
  keyboardType: string;
}

export interface Discount {
  rule: {
    type: 'fixed' | 'percentage' | 'free_shipping';
    /** An amount in cents if `type` is "fixed", a percentage of the price if it is "percentage". */
    value: number;
  };
}

/** All prices are in pesos. */
export interface PriceProperties {
  price: number;
  formattedPrice?: string | null;
  reducedPrice?: number | null;
  discountPercentage?: number | null;
  isZeroApr?: boolean;
  discounts?: Discount[] | null;
}

interface PageScript {
  /** A regular expression for the URLs of the pages on which the script runs. */
  urlRegex: string;
  injectedJS: string;
}

/** The scripts that read the order from a merchant's pages and fill in the one-time card. */
export interface MobileInjectionParameters extends Partial<PageScript> {
  webviewDataScrapingParameters?: {
    orderParsingDetails?: PageScript | null;
    userInfoParsingDetails?: PageScript | null;
  } | null;
}

/** A merchant, a biller, or an item of the marketplace. */
export interface Product {
  uuid: string;
  title: string;
  subtitle?: string | null;
  description?: string | null;
  icon?: Icon | null;
  /** The key of the icon in `CategoriesResponse`, for products in a section of categories. */
  iconUuid?: string | null;
  /** The URL of the merchant's website or of the item's page. Billers have none. */
  url?: string | null;
  deepLinkUrl?: string | null;
  bannerUrl?: string | null;
  /** Whether the user can't use the product yet because they have no credit. */
  disabled?: boolean;

  isMarketplace?: boolean;
  marketplaceCategories?: string[] | null;
  priceProperties?: PriceProperties | null;

  /** Whether the merchant is paid with a one-time card. */
  ott?: boolean;
  inStore?: boolean;
  merchantUuid?: string | null;
  merchantName?: string | null;
  mobileInjectionParameters?: MobileInjectionParameters | null;

  supportedInputs?: BillerInput[] | null;
  recentlyUsedAccountNumbers?: string[] | null;
  selectableAmount?: {display: DisplayValue} | null;
  billPresetProperties?: {accountNumber?: string; amount?: Money} | null;
  /** The variants of a product, such as the amounts of a top-up. */
  children?: Product[] | null;

  badge?: BadgeType | null;
  badgeV2?: BadgeV2 | null;
  iconBadge?: string | null;
  secondaryText?: {text: string; styles?: ServerTextStyle} | null;
  promotionBanners?: PromotionBanner[] | null;
  keywords?: string[] | null;
}

export interface Category {
  uuid: string;
  name: string;
  iconUuid?: string | null;
  productUuids: string[];
  disabled?: boolean;
  bannerUrl?: string | null;
}

interface CategoryAlias {
  type: 'CATEGORY_ALIAS';
  categoryUuid: string;
}

/** A card that opens a list of further categories. */
export interface Menu {
  type: 'MENU';
  uuid: string;
  name?: string | null;
  iconUuid?: string | null;
  productCategoryUuids?: string[] | null;
  disabled?: boolean;
  bannerUrl?: string | null;
}

/** Categories and their products. The keys of `categories`, `products` and `icons` are uuids. */
export interface CategoriesResponse {
  categories: Record<string, Category>;
  products: Record<string, Product>;
  topLevelCategories: (CategoryAlias | Menu)[];
  icons: Record<string, Icon>;
}

/** The list that a section's see-all button opens. */
export interface SecondarySection {
  title: string;
  displayType: CardMainSectionType;
  products: Product[];
}

export interface AppSectionResponse {
  title?: string | null;
  /** "CATEGORY" if the items are in `categoriesResponse`. Otherwise they are in `productsResponse`. */
  itemType?: ItemType | null;
  categoriesResponse?: CategoriesResponse | null;
  productsResponse?: {products: Product[]} | null;
  sectionDisplayType?: CardMainSectionType | null;
  sectionType?: SectionDataSource | null;
  badge?: BadgeType | null;
  secondarySection?: SecondarySection | null;
  /** The route that the see-all button opens instead of `secondarySection`. */
  secondarySectionScreenName?: string | null;
  embeddedSecondarySection?: CardMainSectionType | null;
  categoryProductDisplayType?: CategoryProductDisplayType | null;
  showPillSelector?: boolean;
}

export interface InboxNotification {
  uuid: string;
  title?: string | null;
  description: string;
  action?: ServerAction | null;
  secondaryAction?: ServerAction | null;
  invertedColorScheme?: boolean;
  /** The back end misspells this name. */
  ctaInvertedColoScheme?: boolean;
}

export interface InboxResponse {
  notifications: InboxNotification[];
}

export type SearchType = 'ALL' | 'MERCHANT' | 'BILLER' | 'MARKETPLACE';

export interface SearchRequest {
  searchString: string;
  searchTypes: SearchType[];
  /** The number of the page. The first page is 0. */
  pageNumber: number;
  queryParams?: string;
  itemsPerPage?: number;
  /** The property to sort by and the direction, such as "name:asc". */
  sortBy?: string;
}

export interface SearchHit {
  /** "Marketplace" for an item of the marketplace. All other values mean a merchant or a biller. */
  type: string;
  name: string;
  productGroupUuid: string;
  icon?: Icon | null;
  productUrl?: string | null;
  /** The price in pesos. */
  price?: number | null;
  tags?: string[] | null;
  badgeTypes?: BadgeType[] | null;
}

export interface SearchResponse {
  result: SearchHit[];
}
