import type {BadgeType} from '#/api/types/badge';
import type {PromotionBanner} from '#/api/types/banner';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {Icon} from '#/api/types/home';
import type {CheckoutLoanRequest, LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LabelledText, LabelValuePair, Money} from '#/api/types/money';
import type {ServerAction} from '#/api/types/serverAction';

/** An unfinished purchase that the user has to finish or cancel before starting another one. */
export interface ExistingLoanBlock {
  title: string;
  description: string;
  merchantName: string;
  merchantIcon?: Icon | null;
  loanOriginated: string;
  loanDetails: LabelValuePair;
}

export interface MerchantDetails {
  /** Whether the merchant sells only in its own app. */
  appOnly: boolean;
  deepLinkUrl?: string | null;
  existingLoanBlock?: ExistingLoanBlock | null;
  blockEntryContainer?: {title: string; description: string; action: ServerAction} | null;
  promotionBanners?: PromotionBanner[] | null;
  maxInstallmentsLabel: string;
  badge?: BadgeType | null;
  financingDetails?: LabelledText | null;
  purchasingPower?: LabelValuePair | null;
  installmentsWithFee?: LabelledText[] | null;
  createCardFastFollow?: string | null;
}

/** An order that a script has read from a merchant's page. The app hasn't checked its values. */
export interface ScrapedOrderDetails {
  items?: {name?: string; price?: string | number; quantity?: string | number}[] | null;
  address?: string;
  userIdentifier?: string;
  userName?: string;
  [member: string]: unknown;
}

export interface PurchaseDetails {
  items?: {name?: string; price: Money; quantity: number | null}[];
  [member: string]: unknown;
}

export interface CheckoutRequest {
  order: {
    /** Identifies the order. The app generates a new uuid for each request. */
    reference: string;
    /** `amount` is in cents and a string, unlike in all other requests. */
    totalAmount: {currencyCode: string; amount: string};
    purchaseDetails: PurchaseDetails | null;
  };
  merchantUuid: string;
  /** Missing if the amount comes from the merchant's page. */
  isInStoreTTP?: boolean;
}

export interface Checkout {
  checkoutToken: string;
}

export interface OrderPaymentOptions {
  isApproved: boolean;
  /** Missing if `isApproved` is false. */
  paymentOptions?: PaymentOption[] | null;
}

export interface BnplLoanRequest extends CheckoutLoanRequest {
  deviceStateRequest: DeviceStateReport | null;
}

export interface BnplLoan {
  loanInfo: LoanInfo;
  orderUuid: string;
}

/** The billing address of a card. Any line may be missing. */
export interface CardAddress {
  line1?: string | null;
  line2?: string | null;
  line3?: string | null;
}

/** A one-time card. The app shows its texts unchanged. */
export interface VirtualCard {
  cardNumber: string;
  validDate: string;
  cvv2: string;
  /** The last day on which a pre-authorised card can be used. */
  expiryDate?: string | null;
  name: string;
  address?: CardAddress | null;
  isInStoreTTP?: boolean;
}

export interface PreAuthCard {
  /** The card's uuid. */
  key: string;
  cardNumber?: {value: string} | null;
  isTokenized: boolean;
}

/** The data with which the phone's wallet adds a card. The app passes it on unchanged. */
export type PushProvisioningData = Record<string, unknown>;
