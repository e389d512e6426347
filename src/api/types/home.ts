import type {BadgeType, BadgeV2} from '#/api/types/badge';
import type {PromotionBanner, ServerTextStyle} from '#/api/types/banner';
import type {DisplayValue, Money} from '#/api/types/money';
import type {ServerAction} from '#/api/types/serverAction';

export type ItemType = 'PRODUCT' | 'CATEGORY';

/** The name of a section. There is no "23". */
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

/** How a section is drawn. */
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

export type CategoryProductDisplayType = 'ROW' | 'CARD';

/** A section without its content, which is fetched later. */
export interface AppSectionStructure {
  number: AppSectionNumber;
  productType: ItemType;
  sectionType: CardMainSectionType;
  title: string;
  numberPlaceholderItems: number;
}

/** The sections of a view, in the order in which they are shown. */
export interface AppSectionsStructureResponse {
  sectionsStructure: AppSectionStructure[];
}

export interface Icon {
  imageUrl: string;
  /** Misspelt by the back end. */
  backgoundImageUrl?: string | null;
  backgroundColorHex?: string | null;
  backgroundAlpha?: number | null;
  foregroundColorHex?: string | null;
  label?: string | null;
}

export type BillerInputType = 'PHONE_NUMBER' | 'ACCOUNT_NUMBER' | 'BAR_CODE';

/** One way to identify the account at the biller. */
export interface BillerInput {
  type: BillerInputType;
  /** "9" stands for a digit, "X" for any character. Everything after "?" is optional. */
  mask: string;
  /** "ALPHANUMERIC" takes letters too, any other value only digits. */
  keyboardType: string;
}

export interface Discount {
  rule: {
    type: 'fixed' | 'percentage' | 'free_shipping';
    /** Cents for "fixed", a percentage of the price for "percentage". */
    value: number;
  };
}

/** Prices are plain numbers of pesos. */
export interface PriceProperties {
  price: number;
  formattedPrice?: string | null;
  reducedPrice?: number | null;
  discountPercentage?: number | null;
  isZeroApr?: boolean;
  discounts?: Discount[] | null;
}

interface PageScript {
  /** Matches the URLs of the pages on which the script runs. */
  urlRegex: string;
  injectedJS: string;
}

/** The scripts that read the order from a merchant's pages and fill the card in. */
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
  /** In a section of categories the icons are sent separately, under this key. */
  iconUuid?: string | null;
  /** The merchant's page. A biller has none. */
  url?: string | null;
  deepLinkUrl?: string | null;
  bannerUrl?: string | null;
  /** Whether the user can't use the product yet, because they have no credit. */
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

export interface CategoryAlias {
  type: 'CATEGORY_ALIAS';
  categoryUuid: string;
}

/** A card that leads to several categories. */
export interface Menu {
  type: 'MENU';
  uuid: string;
  name?: string | null;
  iconUuid?: string | null;
  productCategoryUuids?: string[] | null;
  disabled?: boolean;
  bannerUrl?: string | null;
}

/** The keys of `categories`, `products` and `icons` are uuids. */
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
  /** The route that the see-all button opens in place of the secondary section. */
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
  /** Misspelt by the back end. */
  ctaInvertedColoScheme?: boolean;
}

export interface InboxResponse {
  notifications: InboxNotification[];
}

export type SearchType = 'ALL' | 'MERCHANT' | 'BILLER' | 'MARKETPLACE';

export interface SearchRequest {
  searchString: string;
  searchTypes: SearchType[];
  /** 0 for the first page. */
  pageNumber: number;
  queryParams?: string;
  itemsPerPage?: number;
  /** A member and a direction: "name:asc". */
  sortBy?: string;
}

export interface SearchHit {
  /** "Marketplace" for an item of the marketplace, any other value for a merchant or a biller. */
  type: string;
  name: string;
  productGroupUuid: string;
  icon?: Icon | null;
  productUrl?: string | null;
  /** In pesos. */
  price?: number | null;
  tags?: string[] | null;
  badgeTypes?: BadgeType[] | null;
}

export interface SearchResponse {
  result: SearchHit[];
}
