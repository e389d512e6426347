import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {settings} from '#/platform/settings';

/** Encodes an id as one path segment, so that it can't change the rest of the URL. */
function encodeSegment(value: string | number): string {
  const text = String(value);
  if (text === '' || text === '.' || text === '..') {
    throw new InvalidApplicationStateError(`"${text}" can't be part of an address`);
  }
  return encodeURIComponent(text);
}

export const makeUrl = (path: string): string => `${settings.backEndAddress}${path}`;

/** Returns the URL of one item: `makeUrlId('cards', 7)` returns `…/cards/7`. */
export const makeUrlId = (path: string, id: string | number): string =>
  makeUrl(`${path}/${encodeSegment(id)}`);

/** Returns a URL with ids inside the path: urlOf`loans/${loanId}/plan`. */
export const urlOf = (fragments: TemplateStringsArray, ...ids: (string | number)[]): string =>
  makeUrl(String.raw({raw: fragments}, ...ids.map(encodeSegment)));

export const ACCOUNT_RECOVERY_DRAFT_CREDENTIALS = makeUrl(
  'recovery/user-without-credentials/draft',
);
export const ACCOUNT_RECOVERY_GET_ROKEN_FROM_LOGIN = makeUrl('login/pin-recovery-token');
export const ACCOUNT_RECOVERY_LOGIN = makeUrl('recovery/phone/confirm-pin');
export const ACCOUNT_RECOVERY_VERIFICATION_CODE = makeUrl('recovery/phone/send-sms-code');
export const ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM = makeUrl(
  'recovery/phone/confirm-sms-code',
);
export const ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM_V2 = makeUrl(
  'recovery/v2/phone/confirm-sms-code',
);
export const ACCOUNT_RECOVERY_VERIFICATION_CODE_V2 = makeUrl('recovery/v2/phone/send-sms-code');
export const ACTIVE_LOANS = makeUrl('v2/app/repayment/active-and-authorized-loans');
export const ADDRESS = makeUrl('address');
export const ANDROID_PUSH_PROVISION = makeUrl('provision/android');
export const APP_RATING = makeUrl('app-rating/prompt');
export const AUTOCOMPLETE_ADDRESS = makeUrl('address/autocomplete');
export const BILLS = makeUrl('bills');
export const BILL_PAYMENT = makeUrl('payments/bills');
export const BILL_PAY_LOAN = makeUrl('billpay-loan');
export const BNPL_LOAN_OTT = makeUrl('bnpl-order-loan');
export const BOOTSTRAP = makeUrl('v2/bootstrap');
export const CANCEL_OTT_BLOCKING_LOAN = makeUrl('cancel-ott-loan');
export const CARDS = makeUrl('cards');
export const CARDS_PAYMENT = makeUrl('cards/make-payment');
export const CARDS_V2 = makeUrl('v2/cards');
export const CHECK_CURP_EXISTS = makeUrl('curp/exists');
export const CONFIRM_ACCOUNT_RECOVERY = makeUrl('recovery/phone/confirm-email-verification');
export const CONFIRM_MOBILE_VERIFICATION = makeUrl('code/confirm');
export const CONFIRM_REFINANCING_PLAN = makeUrl('refinanced-loan');
export const CREATE_CHECKOUT_OTT = makeUrl('checkout/ott/order');
export const CREATE_DEVICE_CHALLENGE = makeUrl('device-integrity/challenge');
export const CREATE_MARKETPLACE_LOAN = makeUrl('loan/in-app-bnpl');
export const CREATE_REFINANCING_PLAN = makeUrl('refinanced-loan');
export const CREATE_VIRTUAL_CARD = makeUrl('virtual-card/create');
export const DEVICE_STATE = makeUrl('device/state');
export const DIRECT_LOAN = makeUrl('direct-loan');
export const EMAIL_SEND_VERIFICATION = makeUrl('email/send-verification');
export const GENERATE_CURP = makeUrl('curp/generate');
export const GET_ACCOUNT_DETAILS = makeUrl('v2/app/account');
export const GET_ACTIVE_TRANSACTION_BLOCKING_ACTION = makeUrl(
  'user/transaction-blocking-actions/active',
);
export const GET_ADDRESSES = makeUrl('addresses');
export const GET_AVAILABLE_BPH_BILLERS = makeUrl('bill-pay-hub/biller-products/available');
export const GET_BATCH_FINANCING_PAYMENT_OPTIONS = makeUrl('use-everywhere/batch/payment-options');
export const GET_BILLS_TO_PAY = makeUrl('bill-pay-hub/bills-to-pay');
export const GET_BILL_PAY_HUB_REMINDERS = makeUrl('bill-pay-hub/biller-products/to-remind');
export const GET_CERDIT_GROWTH_DETAIL = makeUrl('v2/app/account/credit/projections');
export const GET_LATE_FEE_PROTECTION_DETAILS = makeUrl('v2/app/late-fee-protection');
export const GET_MARKETPLACE_CATALOG_FILTERS = makeUrl('marketplace/get-filter-config');
export const GET_MARKETPLACE_DISCOUNTED_PRODUCTS = makeUrl('marketplace/get-discounted-products');
export const GET_MARKETPLACE_HOME_SECTIONS_STRUCTURE = makeUrl('marketplace/home/structure');
export const GET_MARKETPLACE_PAYMENT_OPTIONS = makeUrl('loan/in-app-bnpl/payment-options');
export const GET_MARKETPLACE_RECOMMENDED_PRODUCTS = makeUrl('marketplace/get-recommended-products');
export const GET_PRE_AUTH_CARD_DETAILS = makeUrl('virtual-card/pre-auth/details');
export const GET_PRE_AUTH_LOANS = makeUrl('loans/get-preauth-loans');
export const GET_RECENTLY_VIEWED_PRODUCTS = makeUrl('marketplace/get-recently-viewed-products');
export const GET_REFERRALS_PROGRAM_INFO = makeUrl('user/referrals/info');
export const GET_REFERRALS_V2_PROGRAM_INFO = makeUrl('user/referrals/info/v2');
export const GET_REFERRAL_LINK_INFO = makeUrl('referrals/get-referral-link-info');
export const GET_REFINANCING_PAYMENT_OPTIONS = makeUrl('refinancing-plan/payment-options/');
export const GET_SIGNUP_FLOW_TYPE = makeUrl('signup/flow-type');
export const GET_SOCURE_SDK_KEY = makeUrl('socure/sdk-key');
export const GET_STATUS_DETAULS = makeUrl('v2/app/account/status-details');
export const GET_UE_DETAILS = makeUrl('user/use-everywhere/details');
export const GET_UE_STATEMENT = makeUrl('v2/app/repayment/use-everywhere-statement');
export const GET_USER_VERIFICATION_STATUS = makeUrl('profile/identity-verification/status');
export const GET_WAITLIST_REFERRAL_PROGRAM_INFO = makeUrl('v2/app/waitlist-referrals-info');
export const HIDE_APP_RATING_PROMPT = makeUrl('app-rating/prompt');
export const HOME_APP_SECTIONS_STRUCTURE = makeUrl('v2/app/home/sections/structure');
export const INBOX = makeUrl('inbox');
export const IN_STORE_APP_SECTIONS_STRUCTURE = makeUrl('v2/app/home/offline/sections/structure');
export const LINK_CARD_TO_LOAN = makeUrl('cards/link-loan');
export const LOAN_OPTIONS = makeUrl('loan/options');
export const LOGIN = makeUrl('login/pin');
export const LOGOUT = makeUrl('logout');
export const MAKE_PAYMENT_DETAILS = makeUrl('v2/app/repayment/make-payment-details');
export const MAYBE_UPDATE_REFERRAL_LINK_SUBMISSION = makeUrl(
  'referrals/maybe-update-referral-link-submission',
);
export const ONFIDO_APPLICANT = makeUrl('onfido/create-applicant');
export const ONFIDO_APPLICANT_FOR_ACCOUNT_RECOVERY = makeUrl('recovery/onfido/create-applicant');
export const ONFIDO_CHECK = makeUrl('onfido/create-check');
export const ONFIDO_CHECK_FOR_ACCOUNT_RECOVERY = makeUrl('recovery/onfido/create-check');
export const OPT_IN_LATE_FEE_PROTECTION = makeUrl('late-fee-protection/opt-in');
export const OPT_OUT_LATE_FEE_PROTECTION = makeUrl('late-fee-protection/opt-out');
export const PAID_LOANS = makeUrl('v2/app/repayment/paid-loans');
export const PAST_PAYMENTS = makeUrl('v2/app/repayment/past-payments');
export const PHONE_UPDATE_VERIFICATION_CODE = makeUrl('update/phone/send-sms-code');
export const PHONE_UPDATE_VERIFICATION_CODE_CONFIRM = makeUrl('update/phone/confirm-sms-code');
export const PIN = makeUrl('pin');
export const POST_ADDRESS = makeUrl('address');
export const PROCESS_CASH_REWARD = makeUrl('referrals/cash-reward');
export const PROFILE = makeUrl('profile');
export const RECOVERY_CODE = makeUrl('recovery/code');
export const RECOVERY_START = makeUrl('recovery/start');
export const REMIND_REFERRALS = makeUrl('referrals/remind');
export const RESET_PIN = makeUrl('recovery/pin');
export const SANDBOX_ADDRESS_BOOK = makeUrl('sandbox/address-book');
export const SAVE_BILL_PAY_HUB_REMINDER = makeUrl('bill-pay-hub/biller-products/to-remind');
export const SAVE_MARKETPLACE_RECENTLY_VIEWED = makeUrl('marketplace/create-product-viewed-event');
export const SEARCH = makeUrl('search');
export const SEND_MOBILE_VERIFICATION = makeUrl('code/send');
export const SIGNUP = makeUrl('v4/signup');
export const START_NEW_PHONE_RECOVERY = makeUrl('recovery/phone/curp/send-email-verification');
export const SUBMIT_REFERRAL_LINK = makeUrl('referrals/create-referral-link-submission');
export const TRANSACTIONS = makeUrl('transactions');
export const UE_ALL_TRANSACTIONS = makeUrl('use-everywhere/transactions');
export const UE_BATCH_LOAN = makeUrl('use-everywhere-loan/batch');
export const UE_CARDHOLDER_NAMES = makeUrl(
  'use-everywhere/physical-card/potential-cardholder-names',
);
export const UE_CHANGE_PIN = makeUrl('use-everywhere/physical-card/change-pin');
export const UE_CONTRACT = makeUrl('use-everywhere/contract');
export const UE_CREATE_ACCOUNT = makeUrl('use-everywhere/account');
export const UE_CREATE_VIRTUAL_CARD = makeUrl('use-everywhere/virtual-card');
export const UE_LOAN = makeUrl('use-everywhere-loan');
export const UE_ORDER_PHYSICAL_CARD = makeUrl('use-everywhere/physical-card/order');
export const UE_PHYSICAL_ACTIVATE = makeUrl('use-everywhere/physical-card/activate');
export const UE_STATEMENTS_OVERVIEW = makeUrl('use-everywhere/statements/overview');
export const UE_TRANSACTIONS_OVERVIEW = makeUrl('use-everywhere/transactions/overview');
export const UNDERWRITING_APPLICATION_STATE = makeUrl('profile/loan-application/state');
export const UPCOMING_PAYMENTS = makeUrl('v2/app/repayment/upcoming-payments');
export const UPDATE_APP_THEME = makeUrl('v2/app/theme/update/v2');
export const UPSERT_NOTIFICATION_TOKEN = makeUrl('notifications/register');
export const USER_ACCOUNT_REFERRALS = makeUrl('referrals');
export const USER_CONTACTS = makeUrl('referrals/contacts/v2');
export const VALIDATE_CURP = makeUrl('v3/curp/validate');
export const VERIFY_DEVICE = makeUrl('device-integrity/verify');
export const VIP_PLUS_LOAN = makeUrl('vip-plus-loan');

export const PRIVACY_POLICY = `${settings.websiteAddress}/mobile/privacy`;
export const TERMS_AND_CONDTIONS = `${settings.websiteAddress}/mobile/terms`;
export const FAQ = `${settings.websiteAddress}/mobile/faq`;
export const FALLBACK_UPDATE_URL = `${settings.websiteAddress}/`;
export const APP_STORE_URI = `itms-apps://apps.apple.com/us/app/id${settings.appStoreId}?mt=8`;
