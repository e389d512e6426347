type InAppNotification = {notificationUuid: string};
type Search = {searchString: string; category: string; intentId: string};
type SearchResponse = {id: string; searchString: string; searchType: string; searchCount: string};
type Merchant = {merchantName: string};
type MerchantPage = Merchant & {value: string};
export type BillPaymentIds = {sessionId: string; loanUuid: string};
type Repayment = {amount: string};

/**
 * The properties of a press on a button whose action the back end defines. Only the inbox sends
 * `ACTION_TYPE`.
 */
type ServerActionTap = {ACTION_TYPE?: string} | undefined;

type ProductCard = {
  sectionName: string;
  productName: string | undefined;
  categoryProductDisplayType: string;
};

type ShopItem = {
  item_id: string;
  item_name: string;
  price: number;
  discount: number;
  installment_price: number | undefined;
  number_of_installments: number | undefined;
};

type ShopList = {
  item_list_id?: string;
  item_list_name?: string;
  item_list_source?: string;
  item_list_location: string;
  item_list_index?: number;
  items: (ShopItem & {index: number | null})[];
};

type ShopProduct = {currency: string; value: number; items: ShopItem[]};

type ShopOrder = {
  transaction_id: string | undefined;
  shipping: number | undefined;
  tax: number | undefined;
};

/** The properties of an event that reports the result of a request. */
export type RequestEnd = {status: string; message: string};

/**
 * The events of `emitAnalyticEventAction`, with their properties. Keep the names, including odd spellings:
 * the data in the analytics service uses them.
 */
export interface AnalyticsEvents {
  // Events of the app as a whole
  APP_STATE_CHANGE: {state: string};
  IN_APP_NOTIFICATION_IMPRESSION: InAppNotification;
  IN_APP_NOTIFICATION_CLICK: InAppNotification;
  IN_APP_NOTIFICATION_DISMISS: InAppNotification;
  IN_APP_NOTIFICATION_ERROR: InAppNotification & {errorDescription: string; errorUrl: string};
  NOTIFICATION_PROMPT_SCREEN: undefined;
  NOTIFICATION_PERMISSIONS_GRANTED: undefined;
  NOTIFICATION_PERMISSIONS_DENIED: undefined;
  PUSH_HAS_PERMISSION: undefined;
  PUSH_PERMISSION_DENIED: undefined;

  // Events of `features/home`
  HOME_SCREEN_SEARCH_TAP: undefined;
  HOME_SCREEN_SPEI_LOAN_TAP: undefined;
  HOME_SCREEN_PRODUCT_CLICK: ProductCard & {sectionDisplayType: string | null | undefined};
  CATEGORY_SCREEN_CLICK: ProductCard;
  SECONDARY_SECTION_PRODUCT_CLICK: {productName: string | undefined};
  PAY_NOW_ONLY_TOAST_ERROR: Merchant;
  REFERRAL_HOME_GIFT_ENTRY_POINT_CLICK: ServerActionTap;
  REFERRAL_HOME_BANNER_ENTRY_POINT_CLICK: ServerActionTap;
  SEARCH_PRODUCT: Search;
  SEARCH_PRODUCT_NOT_FOUND: Search;
  SEARCH_BAR_CLEARED: Search;
  SEARCH_RESULT_CLICK: Search;
  SEARCH_V2_GET_REQUEST_SUCCESS: SearchResponse;
  INBOX_ACTION_TAP: ServerActionTap;
  INBOX_RATE_APP_DECLINE_TAP: ServerActionTap;
  REFERRAL_NOTIFICATION_ENTRY_POINT_CLICK: ServerActionTap;
  PHYSICAL_CARD_SHIPPING_DETAILS_TAP: undefined;
  PHYSICAL_CARD_ACTIVATE_TAP: undefined;
  REPAYMENT_NOTICE_TAP: {menuItem: string} | undefined;
  VERIFY_IDENTITY: {description: string};
  INVALID_URL_CLICKED: {url: string};
  UNHANDLED_SERVER_DRIVEN_ACTION_TYPE: {type: string};
  GET_OTT_DEEP_LINK: Merchant;
  DEEP_LINK_FAILING: {screenName: string} | {screenNumber: string};
  DISMISS_NOTIFICATION_ERROR: InAppNotification;

  // Events of `features/account`
  ACCOUNT_TAB: {VIPPlusEligible: boolean};
  ACCOUNT_MENU_ITEM_TAP: {menuItem: string};
  REFERRAL_ACCOUNT_ENTRY_POINT_CLICK: ServerActionTap;
  REFERRAL_SETTINGS_ENTRY_POINT_CLICK: ServerActionTap;
  RACHAS_ZERO_STREAK: undefined;
  RACHAS_ACTUAL_STREAK: undefined;
  RACHAS_GOAL: undefined;
  PHONE_UPDATE_ENTRY: undefined;
  PHONE_UPDATE_ENTRY_NEXT_TAP: undefined;

  // Events of `features/use-everywhere`
  CARD_TAB: {hasCard: boolean};
  TAP_ON_GET_TAVU_UE_CARD: undefined;
  USE_EVERYWHERE_PIN_ATTEMPT: undefined;
  USE_EVERYWHERE_PIN_SUCCESS: undefined;
  USE_EVERYWHERE_PIN_FAIL: undefined;
  OPEN_GOOGLE_WALLET_MODAL: undefined;
  RECEIVED_GOOGLE_WALLET_TOKEN_ID: undefined;

  // Events of `features/in-store`
  MERCHANT_SELECTED: Merchant;
  GET_OTT_MERCHANT_DETAILS: Merchant;
  GET_OTT_PAYMENT_OPTIONS: Merchant;
  GET_CHECKOUT_TOKEN: Merchant;
  GET_ORDER_DETAILS_WITHOUT_EXISTENT_ORDER: Merchant;
  ATTACH_ORDER_DETAILS_TO_EXISTING_ORDER: Merchant;
  AMOUNT_FETCH_SUCCESS_FOR_MERCHANT: Merchant;
  AMOUNT_FETCH_FAILED_FOR_MERCHANT: MerchantPage;
  CREATE_BNPL_LOAN_REQUEST: Merchant;
  CONFIRM_BNPL_LOAN_REQUEST: Merchant;
  CREATE_VIRTUAL_CARD_REQUEST: Merchant;
  NAVIGATE_TO_BLOCKING_OTT_LOAN_SCREEN: Merchant;
  OTT_NAVIGATION: MerchantPage;
  CARD_INJECTION_SUCCESS: MerchantPage;
  WEBVIEW_ERROR: MerchantPage;
  PRE_AUTH_OTT_ADD_TO_WALLET: Merchant;
  PRE_AUTH_OTT_OPEN_WALLET: Merchant | undefined;
  OTT_CHECKOUT_DEEPLINK_APP: Merchant & {url: string};
  OTT_CHECKOUT_DEEPLINK_WEBSITE: Merchant & ({link: string} | {url: string});
  OTT_CHECKOUT_DEEPLINK_FAILURE: Merchant & {url: string; err: string};
  OTT_CHECKOUT_DEEPLINK_MISSING: Merchant;

  // Events of `features/marketplace`
  MARKETPLACE_HOME_SCREEN_V2: undefined;
  VIEW_ITEM_LIST: ShopList;
  SELECT_ITEM: ShopList;
  VIEW_ITEM: ShopProduct;
  BEGIN_CHECKOUT: ShopProduct;
  /**
   * If the purchase was only confirmed after a restart of the app, the event contains nothing but the
   * product's id.
   */
  PURCHASE: (ShopProduct & ShopOrder) | {items: Pick<ShopItem, 'item_id'>[]};

  // Events of `features/repayment`
  REPAYMENT_TAB: undefined;
  REPAYMENT_ACTIVE_LOAN: {loan_uuid: string};
  REPAYMENT_PAST_PAYMENTS: undefined;
  REPAYMENT_TOTAL_PAYMENT: undefined;
  REPAYMENT_OPEN_ANOTHER_AMOUNT: undefined;
  REPAYMENT_AMOUNT_UPCOMING: Repayment;
  REPAYMENT_AMOUNT_REMAINING: Repayment;
  REPAYMENT_AMOUNT_OTHER: Repayment;
  REPAYMENT_COPY_CLABE: undefined;
  REPAYMENT_COPY_AMOUNT: undefined;
  LOAD_REFINANCING_PLAN_PAYMENT_OPTIONS: undefined;
  SELECT_REFINANCING_PLAN_PAYMENT_OPTION: undefined;
  CONFIRM_REFINANCING_PLAN_PAYMENT_OPTION: undefined;
  CONFIRM_REFINANCING_PLAN: undefined;
  REFINANCING_PLAN_SUCCESS_SCREEN: undefined;

  // Events of `features/bill-pay`
  BILL_PAYMENT_ACCOUNT_NUMBER: BillPaymentIds;
  BILL_PAYMENT_BARCODE_SCAN: BillPaymentIds;
  BILL_PAYMENT_BARCODE_MANUAL_ENTRY: BillPaymentIds & {barcodeType: string};
  BILL_PAYMENT_AMOUNT_SELECTION: BillPaymentIds & {amount: string};
  BILL_PAYMENT_PLAN_SELECTION: BillPaymentIds & {repaymentOptionUuid: string; quincenas: string};
  BILL_PAYMENT_CARD_PRE_SELECTED: BillPaymentIds;
  BILL_PAYMENT_SELECT_CARD: BillPaymentIds;
  BILL_PAYMENT_CONFIRM_LOAN: BillPaymentIds;
  BILL_PAYMENT_ATTEMPT_3DS: BillPaymentIds & {attempts: string};
  BILL_PAYMENT_3DS_REQUIRES_ACTION: BillPaymentIds & {status: string};
  BILL_PAYMENT_3DS_SUCCESS: BillPaymentIds & {status: string | undefined};
  BILL_PAYMENT_3DS_DECLINED: BillPaymentIds & {code: string};
  BILL_PAYMENT_3DS_ERROR: BillPaymentIds;

  // Events of `features/onboarding`: the start screen and the sign-in
  APP_SIGNUP_START_SCREEN: undefined;
  SPLASH_SIGNUP: undefined;
  SPLASH_SIGNIN: undefined;
  PHONE_ENTRY: undefined;
  PHONE_ENTRY_NEXT_TAP: undefined;
  PHONE_AND_EMAIL_ENTRY: undefined;
  APP_SIGNUP_PHONE_ENTRY_NEXT_TAP: undefined;
  APP_SIGNUP_VERIFY_CODE: undefined;
  VERIFICATION_CODE_PIN_LOGIN: undefined;
  VERIFICATION_CODE_WRONG_FLOW: undefined;
  VERIFICATION_CODE_INVALID_AUTH_ACTION: undefined;
  INTERSTITIAL_SIGNIN_PHONE_CONTINUE: undefined;
  INTERSTITIAL_SIGNIN_PHONE_DISMISS: undefined;
  INTERSTITIAL_SIGNUP_PHONE_CONTINUE: undefined;
  INTERSTITIAL_SIGNUP_PHONE_DISMISS: undefined;
  LOGIN: undefined;
  LOGIN_ROUTE_AUTHENTICATED: undefined;
  PIN_LOGIN_ERROR: {error: string};

  // Events of `features/onboarding`: the sign-up
  APP_SIGNUP_SUBMIT_CURP_DETAILS: undefined;
  DOCUMENT_ENTRY: undefined;
  APP_SIGNUP_SUBMIT_CURP: undefined;
  CURP_CHECK_HANDLED_ERROR: {message: string};
  CURP_CHECK_FATAL_ERROR: undefined;
  INTERSTITIAL_SIGNUP_CURP_CONTINUE: undefined;
  INTERSTITIAL_SIGNUP_CURP_DISMISS: undefined;
  CONFIRM_CURP_DETAILS: undefined;
  APP_SIGNUP_CONFIRM_CURP_INFO: undefined;
  OCCUPATION_ENTRY_OCCUPATION_TAP: undefined;
  APP_SIGNUP_OCCUPATION_SUBMIT: undefined;
  APP_SIGNUP_INCOME_SUBMIT: undefined;
  APP_SIGNUP_GEO_ENTERED: undefined;
  APP_SIGNUP_GEO_CONFIRMED: undefined;
  APP_SIGNUP_PIN_SUBMIT: undefined;
  APP_SIGNUP_PIN_CONFIRMED: undefined;
  /** `method` says where the app was installed from, if that is known. */
  SIGN_UP: {method: string};
  UNDERWRITING_GET_REQUEST_FAILURE: undefined;
  INVALID_UNDERWRITING_STATUS_CHECK: undefined;
  LOCATION_ENTRY_SCREEN_LOADED: undefined;
  LOCATION_ENTRY_BUTTOM_SUBMITTED: undefined;
  LOCATION_ENTRY_REQUESTED: undefined;
  LOCATION_ENTRY_PERMISSION_DENIED: undefined;
  LOCATION_ENTRY_LOCATION_ERROR: {error: string} | undefined;
  LOCATION_SETTINGS_OPENED: undefined;

  // Events of `features/onboarding`: the recovery of an account
  RECOVERY_PIN_ROUTE_STARTED: undefined;
  PIN_RECOVERY_PHONE_SUBMITTED: undefined;
  PIN_RECOVERY_MOBILE_CODE_SUBMITTED: undefined;
  PIN_RECOVERY_EMAIL_CODE_SUBMITTED: undefined;
  RECOVERY_PIN_ENTRY: undefined;
  RECOVERY_PIN_ROUTE_AUTHENTICATED: undefined;
  RECOVERY_PHONE_ROUTE_STARTED: undefined;
  PHONE_RECOVERY_CURP_SUBMITTED: undefined;
  PHONE_RECOVERY_PIN_SUBMITTED: undefined;
  RECOVERY_PHONE_ENTRY: undefined;
  RECOVERY_PHONE_ENTRY_NEXT_TAP: undefined;
  RECOVERY_PHONE_ROUTE_AUTHENTICATED: undefined;

  // Events of `features/referrals`. The press of a button and its request have the same event name.
  REMIND_REFERRAL: RequestEnd | undefined;

  // Events of `features/addresses`
  APP_SIGNUP_ADDRESS_SUBMIT: undefined;

  // Events of several features
  CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT: undefined;
  PAYMENT_SUCCESS_SCREEN: undefined;
  OPEN_GOOGLE_WALLET_DEEPLINK: undefined;
  OPEN_GOOGLE_WALLET_DEEPLINK_ERROR: {error: string};
  SUGGESTED_ACCOUNT_NUMBER_CLICK: undefined;

  // Results of the requests in `api/home`
  GET_APP_SECTIONS_STRUCTURE: RequestEnd;
  GET_IN_PERSON_APP_SECTIONS_STRUCTURE: RequestEnd;
  GET_APP_SECTION: RequestEnd;
  GET_IN_STORE_APP_SECTION: RequestEnd;
  GET_INBOX_REQUEST: RequestEnd;

  // Results of the requests in `api/account`
  GET_ACCOUNT_DETAILS: RequestEnd;
  GET_STATUS_DETAILS: RequestEnd;
  GET_CREDIT_GROWTH_DETAILS: RequestEnd;
  UPDATE_APP_THEME_REQUEST: RequestEnd;

  // Results of the requests in `api/profile`
  GET_PROFILE_REQUEST: RequestEnd;
  PUT_PROFILE_REQUEST: RequestEnd;
  PIN_REQUEST: RequestEnd;
  EMAIL_SEND_VERIFICATION_REQUEST: RequestEnd;
  APP_RATING_PROMPT_REQUEST: RequestEnd;

  // Results of the requests in `api/useEverywhere`
  GET_UE_DETAILS: RequestEnd;
  ACTIVATE_PHYSICAL_CARD_REQUEST: RequestEnd;

  // Results of the requests in `api/inStore`
  CANCEL_BLOCKING_OTT_LOAN: RequestEnd;
  GET_PRE_AUTH_LOANS_REQUEST: RequestEnd;
  GET_PRE_AUTH_CARD_DETAILS: RequestEnd;

  // Results of the requests in `api/payments`
  PAST_PAYMENTS_REQUEST: RequestEnd;
  GET_UPCOMING_PAYMENTS: RequestEnd;
  GET_MAKE_PAYMENT_DETAILS_REQUEST: RequestEnd;
  GET_UPCOMING_PAYMENT: RequestEnd;
  GET_PAST_PAYMENT: RequestEnd;
  TRANSACTIONS_REQUEST: RequestEnd;
  GET_CARDS: RequestEnd;
  CREATE_CARD_REQUEST: RequestEnd;
  CARD_MAKE_PAYMENT: RequestEnd;
  LINK_CARD_TO_LOAN_REQUEST: RequestEnd;
  REMOVE_PAYMENT_METHOD: RequestEnd;
  LATE_FEE_PROTECTION_GET_DETAILS: RequestEnd;
  LATE_FEE_PROTECTION_OPT_IN: RequestEnd;
  LATE_FEE_PROTECTION_OPT_OUT: RequestEnd;

  // Results of the requests in `api/loans`
  GET_LOAN_OPTIONS_REQUEST: RequestEnd;
  CREATE_DIRECT_LOAN_REQUEST: RequestEnd;
  CONFIRM_DIRECT_LOAN_REQUEST: RequestEnd;
  UPCOMING_LOANS_REQUEST: RequestEnd;
  PAID_LOANS_REQUEST: RequestEnd;
  LOAN_DETAILS: RequestEnd;

  // Results of the requests in `api/billPay`
  CREATE_BILL_REQUEST: RequestEnd;
  BILL_PAY_DETAILS_DONE_AMOUNT_TAP: RequestEnd;
  CREATE_BILL_PAY_LOAN_REQUEST: RequestEnd;
  CONFIRM_BILL_PAY_LOAN_REQUEST: RequestEnd;
  CREATE_BILL_PAYMENT_REQUEST: RequestEnd;
  GET_AVAILABLE_BPH_BILLERS: RequestEnd;
  GET_BILL_PAY_HUB_REMINDERS: RequestEnd;
  GET_BILLS_TO_PAY: RequestEnd;

  // Results of the requests in `api/signup`
  CURP_VALIDATE_REQUEST_V3: RequestEnd;
  CHECK_CURP_EXISTS: RequestEnd;
  SIGNUP_REQUEST: RequestEnd;
  GET_UNDERWRITING_STATE: RequestEnd;

  // Results of the requests in `api/accountRecovery`
  RECOVERY_START_REQUEST: RequestEnd;
  RECOVERY_CODE_REQUEST: RequestEnd;
  RECOVERY_PIN_REQUEST: RequestEnd;
  RECOVERY_START_ACCOUNT_RECOVERY: RequestEnd;
  RECOVERY_EMAIL_VERIFICATION: RequestEnd;
  RECOVERY_NEW_PHONE_ENTRY: RequestEnd;
  RECOVERY_NEW_PHONE_CODE_VERIFICATION: RequestEnd;
  RECOVERY_GET_RECOVERY_TOKEN_FROM_LOGIN: RequestEnd;
  RECOVERY_NEW_PHONE_PIN_ENTRY: RequestEnd;
  RECOVERY_DRAFT_CREDENTIALS: RequestEnd;

  // Results of the requests in `api/identityVerification`
  ONFIDO_APPLICANT_REQUEST: RequestEnd;
  ONFIDO_CHECK_REQUEST: RequestEnd;
  SOCURE_VERIFICATION_REQUEST: RequestEnd;
  SOCURE_GET_SDK_KEY_REQUEST: RequestEnd;

  // Results of the requests in `api/referrals`
  CREATE_USER_REFERRALS: RequestEnd;
  CREATE_USER_CONTACTS: RequestEnd;
  PROCESS_CASH_REWARD: RequestEnd;
  GET_REFERRALS_PROGRAM_INFO: RequestEnd;
  GET_REFERRALS_V2_PROGRAM_INFO: RequestEnd;
  GET_WAITLIST_REFERRAL_PROGRAM_INFO: RequestEnd;
  GET_REFERRAL_LINK_INFO: RequestEnd;
  SUBMIT_REFERRAL_LINK: RequestEnd;
  UPDATE_REFERRAL_LINK_SUBMISSION: RequestEnd;

  // Results of the requests in `api/addresses`
  ADDRESS_AUTOCOMPLETE_REQUEST: RequestEnd;
  ADDRESS_REQUEST: RequestEnd;

  // Results of the requests in `api/session`
  CODE_SEND_REQUEST: RequestEnd;
  CODE_CONFIRM_REQUEST: RequestEnd;
  LOGIN_PIN_REQUEST: RequestEnd;
  LOGOUT_REQUEST: RequestEnd;
  BOOTSTRAP_REQUEST: RequestEnd;
  DEVICE_STATE_REQUEST: RequestEnd;
  NOTIFICATIONS_REGISTER_REQUEST: RequestEnd;

  // Results of the requests in `api/transactionBlocking`
  GET_ACTIVE_TRANSACTION_BLOCKING_ACTION: RequestEnd;
}
