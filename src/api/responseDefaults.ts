import {type Defaults, each, optional, required} from '#/api/applyDefaults';
import type {
  AccountDetails,
  AppThemeResponse,
  CreditBreakdown,
  CreditPotentialDetails,
  StatusDetails,
} from '#/api/types/account';
import type {
  CurpRecoveryResponse,
  PhoneRecoveryStart,
  RecoveryStart,
} from '#/api/types/accountRecovery';
import type {AddressesResponse, AddressWithRole, FoundAddress} from '#/api/types/address';
import type {PromotionBanner} from '#/api/types/banner';
import type {
  AvailableBillers,
  Bill,
  BillerProductToRemind,
  BillPaymentOptions,
  BillPayReminders,
  BillsToPay,
} from '#/api/types/billPay';
import type {BootstrapPayload, CreditBalancePart} from '#/api/types/bootstrap';
import type {CommerceCart, CommerceCategory, CommerceCollection} from '#/api/types/commerce';
import type {
  AppSectionResponse,
  AppSectionsStructureResponse,
  Discount,
  InboxResponse,
  Product,
  SearchResponse,
} from '#/api/types/home';
import type {OnfidoApplicant, SocureKey} from '#/api/types/identityVerification';
import type {
  BnplLoan,
  Checkout,
  MerchantDetails,
  PreAuthCard,
  VirtualCard,
} from '#/api/types/inStore';
import type {CreateLoanResponse, LoanTerms} from '#/api/types/loanOffer';
import type {
  DirectLoanOptions,
  LateFeeContainer,
  LoanContractUrl,
  LoanDetails,
  LoanList,
  RefinancingPlan,
} from '#/api/types/loans';
import type {
  CatalogFilters,
  InAppPaymentOptions,
  MarketplaceProducts,
  MarketplaceSectionStructure,
} from '#/api/types/marketplace';
import type {
  DisplayableAmount,
  DisplayValue,
  LabelledText,
  LabelValuePair,
  Money,
} from '#/api/types/money';
import type {
  LateFeeProtectionDetails,
  PastPayments,
  PaymentCard,
  PaymentDetails,
  PaymentHeader,
  PaymentOverview,
  PaymentRow,
  ThreeDSecureDetails,
  TransactionPage,
  UpcomingPayments,
  UseEverywhereStatement,
} from '#/api/types/payments';
import type {PinChangeResponse, ProfileInfo} from '#/api/types/profile';
import type {
  ReferralContactRecord,
  ReferralInvitation,
  ReferralLinkInfo,
  ReferralsProgramInfo,
  ReferralsV2ProgramInfo,
  RewardsStackingInfo,
  SentInvitation,
  WaitListReferralProgramInfo,
} from '#/api/types/referrals';
import type {ServerAction} from '#/api/types/serverAction';
import type {AuthResponse} from '#/api/types/session';
import type {DeviceChallenge, GeneratedCurp, SignupResponse} from '#/api/types/signup';
import type {
  AllTransactions,
  BatchFinancingOffer,
  CardholderNames,
  CardTransactionDetails,
  ConfirmBatchLoanResponse,
  CreateBatchLoanResponse,
  DatedTransactions,
  PaymentOptionsResponse,
  RecentStatements,
  StatementDetails,
  StatementDetailsV2,
  StatementSummary,
  TransactionsOverview,
  UseEverywhereCard,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import type {VipPlusConfirmation} from '#/api/types/vipPlus';
import {type AppTheme, loadingAppTheme} from '#/theme/theme';

/**
 * Default values for the properties that screens use without checking them. A property is `required` if its
 * object is useless without it, such as the costs in a loan offer. If it is missing, the whole object counts
 * as missing.
 */

const displayValue: Defaults<DisplayValue> = {displayValue: ''};
const labelledText: Defaults<LabelledText> = {label: '', value: ''};
const labelValuePair: Defaults<LabelValuePair> = {label: '', value: displayValue};
const money: Defaults<Money> = {amountE5: required()};
const amount: Defaults<DisplayableAmount> = {amount: required(money), display: displayValue};
/** An amount that the user can choose. It counts as missing if it has no text to display. */
const amountToChoose: Defaults<DisplayableAmount> = {
  ...amount,
  display: required({displayValue: required()}),
};
const action: Defaults<ServerAction> = {type: ''};

// Defaults for responses about the sign-in and the signup

export const authResponse: Defaults<AuthResponse> = {token: required(), authAction: required()};
export const curpRecoveryResponse: Defaults<CurpRecoveryResponse> = {
  ...authResponse,
  maskedEmail: '',
};
export const signupResponse: Defaults<SignupResponse> = {...authResponse, userUuid: required()};
export const curpProposal: Defaults<GeneratedCurp> = {generatedCurp: required()};
export const deviceChallenge: Defaults<DeviceChallenge> = {challenge: required()};
export const recoveryStart: Defaults<RecoveryStart> = {recoveryFlowInfo: required({})};
export const phoneRecoveryStart: Defaults<PhoneRecoveryStart> = {phone: required()};
export const onfidoApplicant: Defaults<OnfidoApplicant> = {sdk_token: required()};
export const socureKey: Defaults<SocureKey> = {sdkKey: required()};

// Defaults for responses about the user's account and the whole app

export const profile: Defaults<ProfileInfo> = {phoneNumber: required()};
export const pinChangeResponse: Defaults<PinChangeResponse> = {pinHash: required()};
export const inbox: Defaults<InboxResponse> = {notifications: required([{}])};

export const foundAddress: Defaults<FoundAddress> = {addressMX: required({})};
export const addedAddress: Defaults<Pick<AddressWithRole, 'address'>> = {address: required({})};

export const savedAddresses: Defaults<AddressesResponse> = {
  addresses: required([{address: required({})}]),
};

const theme: Defaults<AppTheme> = {
  colors: loadingAppTheme.colors,
  startPosition: loadingAppTheme.startPosition,
  endPosition: loadingAppTheme.endPosition,
  iconNames: loadingAppTheme.iconNames,
};
const balance: Defaults<CreditBalancePart> = {available: required({displayValue: required()})};
const promotion: Defaults<PromotionBanner> = {
  title: required({label: required()}),
  subtitle: optional({}),
};

export const bootstrapPayload: Defaults<BootstrapPayload> = {
  appTheme: optional(theme),
  dueDateTimer: optional({description: required(), dueDate: required()}),
  creditBalance: optional({
    total: optional(balance),
    marketplace: optional(balance),
    directLoan: optional(balance),
  }),
  directLoanPromotionBanners: optional([promotion]),
  recentlyUsedSpeiAccountNumbers: [],
  userProfile: optional({address: optional({})}),
  postMarketplaceSignupPath: optional({}),
  unassignedRefundsWarning: optional({
    unassignedRefundContainers: optional([
      {
        amount: displayValue,
        unassignedRefundLoans: [{loanDetails: required({amount: displayValue})}],
      },
    ]),
  }),
  vipPlusContainer: optional({benefitsContainer: optional({benefits: []})}),
  vipPlusDetails: optional({
    status: labelledText,
    startDate: labelledText,
    expiryDate: labelledText,
  }),
};

const creditBreakdown: Defaults<CreditBreakdown> = {
  summary: {
    limit: displayValue,
    utilization: displayValue,
    available: displayValue,
    usagePercentage: 0,
  },
};

export const accountDetails: Defaults<AccountDetails> = {
  creditContainer: optional({
    creditAvailable: labelValuePair,
    creditUsed: labelValuePair,
    totalCredit: labelValuePair,
    breakdown: {total: creditBreakdown, directLoan: creditBreakdown},
  }),
  creditIncreaseContainers: [{progressDetails: required({}), ctaProperties: required({})}],
  appThemes: optional([{...theme, uuid: required()}]),
  streakDetails: optional({
    currentStreak: required({}),
    milestoneStreak: required({}),
    reward: {},
    calendar: optional({steps: []}),
  }),
};

export const appThemeResponse: Defaults<AppThemeResponse> = {theme: required(theme)};

export const statusDetails: Defaults<StatusDetails> = {
  quest: optional({
    taskContainers: [
      {breakdown: {title: '', breakdown: [{date: labelledText, value: labelledText}]}},
    ],
    benefitsContainer: optional({benefits: [labelledText]}),
  }),
  vip: optional({benefits: [], maintenanceConditionsContainer: optional({conditions: []})}),
};

export const vipPlusConfirmation: Defaults<VipPlusConfirmation> = {title: required()};

export const creditPotentialDetails: Defaults<CreditPotentialDetails> = {
  growth: required({graphValues: required([])}),
  potential: optional({graphValues: required([])}),
};

// Defaults for responses about products and the marketplace

const discount: Defaults<Discount> = {rule: required({value: 0})};
export const product: Defaults<Product> = {
  priceProperties: optional({discounts: optional([discount])}),
  mobileInjectionParameters: optional({webviewDataScrapingParameters: optional({})}),
  selectableAmount: optional({display: required({})}),
  billPresetProperties: optional({}),
  secondaryText: optional({}),
  promotionBanners: optional([promotion]),
  get children() {
    return optional<Defaults<Product[]>>([product]);
  },
};

export const sectionsStructure: Defaults<AppSectionsStructureResponse> = {
  sectionsStructure: required([]),
};

export const appSection: Defaults<AppSectionResponse> = {
  categoriesResponse: optional({
    categories: each({productUuids: []}),
    products: each(product),
    topLevelCategories: [{}],
    icons: each({}),
  }),
  productsResponse: optional({products: [product]}),
  secondarySection: optional({products: [product]}),
};

export const searchResponse: Defaults<SearchResponse> = {result: required([{}])};

export const marketplaceProducts: Defaults<MarketplaceProducts> = {
  result: required([{discounts: [discount]}]),
};

export const marketplaceSections: Defaults<MarketplaceSectionStructure> = {
  sections: required([{columns: 2, filter: optional({})}]),
};

export const catalogFilters: Defaults<CatalogFilters> = {
  categoryFilters: required([{filterString: {}}]),
};

const category: Defaults<CommerceCategory> = {
  get category_children() {
    return optional<Defaults<CommerceCategory[]>>([category]);
  },
};

export const productCategories: Defaults<{product_categories: CommerceCategory[]}> = {
  product_categories: required([category]),
};
export const productCollections: Defaults<{collections: CommerceCollection[]}> = {
  collections: required([{}]),
};
export const cartResponse: Defaults<{cart: CommerceCart}> = {cart: required({items: []})};
export const shippingOptions: Defaults<{shipping_options: {id: string}[]}> = {
  shipping_options: required([]),
};
export const placedOrder: Defaults<{data: {display_id?: number}}> = {data: required({})};

export const merchantDetails: Defaults<MerchantDetails> = {
  existingLoanBlock: optional({loanDetails: labelValuePair}),
  blockEntryContainer: optional({action}),
  promotionBanners: optional([promotion]),
  purchasingPower: optional(labelValuePair),
};

// Defaults for responses about loans and payments

/** A loan offer without costs counts as missing, so that no user accepts a loan without seeing its costs. */
const loan: Defaults<LoanTerms> = {breakdown: required([{}]), schedule: required([]), notes: []};

export const loanOffer: Defaults<CreateLoanResponse> = {loanInfo: required(loan)};
export const bnplLoan: Defaults<BnplLoan> = {...loanOffer, orderUuid: required()};
export const batchLoanOffer: Defaults<CreateBatchLoanResponse> = {
  batchTransactionUuid: required(),
  loanInfo: required({...loan, contractsDetails: optional([{}])}),
};
export const refinancingPlan: Defaults<RefinancingPlan> = {loanPreview: required(loan)};

export const inAppPaymentOptions: Defaults<InAppPaymentOptions> = {paymentOptions: required([{}])};
export const cardPaymentOptions: Defaults<PaymentOptionsResponse> = {
  checkoutToken: required(),
  paymentOptions: required([{}]),
};
export const checkout: Defaults<Checkout> = {checkoutToken: required()};

export const directLoanOptions: Defaults<DirectLoanOptions> = {
  availableAmounts: required([{amount: required(amountToChoose), repaymentOptions: [{}]}]),
};

export const preAuthCard: Defaults<PreAuthCard> = {key: required()};
export const virtualCard: Defaults<VirtualCard> = {cardNumber: required(), validDate: '', cvv2: ''};

const lateFees: Defaults<LateFeeContainer> = {lateFeeCheckpoints: [{amount: displayValue}]};

export const loanList: Defaults<LoanList> = {upcomingLoans: required([{originationDate: ''}])};

export const loanContract: Defaults<LoanContractUrl> = {url: required()};

export const loanDetails: Defaults<LoanDetails> = {
  overview: required({
    amount: labelValuePair,
    feesAndTaxes: labelValuePair,
    balance: labelValuePair,
    cardDetails: optional({lastFour: '', brand: ''}),
    virtualCardDetails: optional(virtualCard),
    refinancedLoans: optional(loanList),
  }),
  paymentSchedule: {payments: [{date: labelledText, amountDue: labelValuePair}]},
  lateFeeContainer: optional(lateFees),
};

const paymentRow: Defaults<PaymentRow> = {amountValue: displayValue};

export const upcomingPayments: Defaults<UpcomingPayments> = {
  payments: required([paymentRow]),
  repaymentOptions: [],
};

export const pastPayments: Defaults<PastPayments> = {pastPayments: required([paymentRow])};

export const paymentCard: Defaults<PaymentCard> = {uuid: required(), brand: '', lastFourDigits: ''};

export const paymentHeader: Defaults<PaymentHeader> = {
  header: optional({amountValue: displayValue, amountValueDisplayable: {amount: {}}, action}),
  notice: optional({action, amountValueDisplayable: optional({amount: required({})})}),
  totalDue: required({amount: {}}),
  totalOverdue: optional({amount: required({})}),
  speiRepaymentDetails: required({clabe: ''}),
  cards: [paymentCard],
  validPaymentOptions: [],
};

const paymentOverview: Defaults<PaymentOverview> = {amountValue: displayValue};

export const paymentDetails: Defaults<PaymentDetails> = {
  overview: optional(paymentOverview),
  header: optional(paymentOverview),
  section: required({
    payments: [{amount: displayValue, onPress: action}],
    refunds: optional([{amount: displayValue}]),
  }),
};

export const cardPayment: Defaults<ThreeDSecureDetails> = {paymentIntentClientSecret: required()};

export const transactionPage: Defaults<TransactionPage> = {
  transactions: required([{amount: displayValue}]),
  hasNext: required(),
};

export const statementDue: Defaults<UseEverywhereStatement> = {
  currentStatement: optional({amountDue: required(displayValue)}),
  pastStatement: optional({amountDue: required(displayValue)}),
};

export const lateFeeProtectionDetails: Defaults<LateFeeProtectionDetails> = {
  lateFeesAvoidedContainer: required({feesAvoided: {display: displayValue}}),
  optOutAlert: required({}),
  selectedCard: optional({brand: '', lastFourDigits: ''}),
};

// Defaults for responses about bills

const bill: Defaults<Bill> = {
  balance: optional(amount),
  availableAmounts: optional([amountToChoose]),
  singleAvailableAmount: optional(money),
};
export const newBill: Defaults<Bill> = {...bill, uuid: required()};

const reminder: Defaults<BillerProductToRemind> = {
  accountId: '',
  billerProduct: {title: '', thumbnail: {}, product},
};

export const billPayReminders: Defaults<BillPayReminders> = {
  billerProductsToRemind: required([reminder]),
};

export const billsToPay: Defaults<BillsToPay> = {
  billsToPay: required([{formattedAmount: displayValue, bill, billerProductToRemind: reminder}]),
};

export const availableBillers: Defaults<AvailableBillers> = {
  billerProducts: required([{...product, thumbnail: {}, category: {displayName: ''}}]),
};

export const billPaymentOptions: Defaults<BillPaymentOptions> = {
  paymentOptions: required([{}]),
  paymentTypeSelectionContainer: optional({
    payLaterContainer: required({}),
    payNowContainer: required({}),
    payNowOption: optional({}),
  }),
};

// Defaults for responses about the app's own card

const card: Defaults<UseEverywhereCard> = {
  cardNumber: {mask: '', value: ''},
  validDate: {mask: '', value: ''},
  cvv2: {mask: '', value: ''},
};

export const cardholderNames: Defaults<CardholderNames> = {names: required([])};

export const useEverywhereDetails: Defaults<UseEverywhereDetails> = {
  virtualCard: optional(card),
  physicalCard: optional(card),
  cardShippingInfoContainer: optional({
    action,
    estimatedDeliveryDate: labelledText,
    statusDescription: {value: ''},
    address: {label: '', value: {}},
  }),
  balance: required(labelValuePair),
  processing: labelValuePair,
  creditAvailable: labelValuePair,
  amountDue: labelValuePair,
  positiveBalanceContainer: optional({
    amount: required({value: {display: displayValue}}),
    cta: required({}),
  }),
};

const datedTransactions: Defaults<DatedTransactions> = {transactions: [{amount: displayValue}]};

export const transactionsOverview: Defaults<TransactionsOverview> = {
  pendingTransactions: [datedTransactions],
  recentTransactions: [datedTransactions],
};

export const allTransactions: Defaults<AllTransactions> = {
  transactions: required([datedTransactions]),
};

export const cardTransactionDetails: Defaults<CardTransactionDetails> = {
  merchantDetails: optional({}),
  amount: required(displayValue),
  status: required({label: ''}),
  breakdown: optional({
    originalAmount: required(labelledText),
    appliedDiscount: required(labelledText),
    finalAmount: required(labelledText),
  }),
};

const statement: Defaults<StatementSummary> = {
  onPress: action,
  cycleDates: {start: '', end: ''},
  topLeftContainer: labelledText,
  bottomLeftContainer: labelledText,
  batchFinancingDetails: optional({originalDue: required({}), batchFinancedDue: required({})}),
};

export const recentStatements: Defaults<RecentStatements> = {
  seeAll: {actionType: ''},
  currentStatement: required(statement),
  pastStatement: optional(statement),
  datedStatementRows: [{rows: [{}]}],
};

export const statementDetails: Defaults<StatementDetails> = {
  transactions: required([datedTransactions]),
  balance: required(labelValuePair),
  startingBalance: optional(labelValuePair),
  paymentsAndCredits: optional(labelValuePair),
  newCharges: optional(labelValuePair),
  fees: optional(labelValuePair),
};

export const statementDetailsV2: Defaults<StatementDetailsV2> = {
  overview: required({balance: labelValuePair}),
  dueDate: required({payments: {amountDue: labelValuePair, date: labelledText}}),
  lateFeeContainer: optional(lateFees),
};

export const batchFinancingOffer: Defaults<BatchFinancingOffer> = {
  transactions: required([{amount: required({})}]),
};

export const batchLoanConfirmation: Defaults<ConfirmBatchLoanResponse> = {
  amountDetails: labelledText,
  dueDateDetails: labelledText,
};

// Defaults for responses about referrals

export const referralInvitation: Defaults<ReferralInvitation> = {message: ''};

const invitation: Defaults<SentInvitation> = {name: '', statusText: ''};

const rewardsStacking: Defaults<RewardsStackingInfo> = {
  rewards: [{futureListItem: required({rewards: [{second: ''}]})}],
  cashRewardInfo: optional({suggestedClabes: []}),
  sentInvitations: [invitation],
};

export const referralContacts: Defaults<ReferralContactRecord[]> = [
  {phoneNumber: required(), title: ''},
];

export const referralsProgramme: Defaults<ReferralsProgramInfo> = {
  referralsScreenDetails: {rewardsContainer: {}},
  rewardsStackingInfo: rewardsStacking,
};

export const referralsProgrammeV2: Defaults<ReferralsV2ProgramInfo> = {
  referralsScreenDetails: {
    rewardsContainer: optional({nextRewards: []}),
    sentInvitationsContainer: optional({sentInvitations: [invitation]}),
  },
  rewardsStackingInfo: optional(rewardsStacking),
  accountEntryPoint: optional({cta: required({})}),
};

export const waitListProgramme: Defaults<WaitListReferralProgramInfo> = {
  welcomeScreenContainer: {},
  contactAccessScreenContainer: {},
  contactsScreenContainer: {},
};

export const referralLinkInfo: Defaults<ReferralLinkInfo> = {referralsInfo: required({})};
