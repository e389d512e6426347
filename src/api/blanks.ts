import {type Defaults, each, maybe, needed} from '#/api/applyDefaults';
import type {
  AccountDetails,
  AppThemeAnswer,
  CreditBreakdown,
  CreditPotentialDetails,
  StatusDetails,
} from '#/api/types/account';
import type {
  CurpRecoveryAnswer,
  PhoneRecoveryStart,
  RecoveryStart,
} from '#/api/types/accountRecovery';
import type {AddressesAnswer, AddressWithRole, FoundAddress} from '#/api/types/address';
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
  AppSectionsStructureAnswer,
  Discount,
  InboxAnswer,
  Product,
  SearchAnswer,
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
import type {PinChangeAnswer, ProfileInfo} from '#/api/types/profile';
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
import type {AuthAnswer} from '#/api/types/session';
import type {GeneratedCurp, SignupAnswer} from '#/api/types/signup';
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

/*
 * What the screens read without asking. Where there would be nothing to show, or something wrong,
 * such as an offer without its costs, the record counts as missing instead.
 */

const shown: Defaults<DisplayValue> = {displayValue: ''};
const text: Defaults<LabelledText> = {label: '', value: ''};
const pair: Defaults<LabelValuePair> = {label: '', value: shown};
const money: Defaults<Money> = {amountE5: needed()};
const amount: Defaults<DisplayableAmount> = {amount: needed(money), display: shown};
/** Nobody can choose an amount that isn't shown. */
const amountToChoose: Defaults<DisplayableAmount> = {
  ...amount,
  display: needed({displayValue: needed()}),
};
const action: Defaults<ServerAction> = {type: ''};

// Signing in and up.

export const authAnswer: Defaults<AuthAnswer> = {token: needed(), authAction: needed()};
export const curpRecoveryAnswer: Defaults<CurpRecoveryAnswer> = {...authAnswer, maskedEmail: ''};
export const signupAnswer: Defaults<SignupAnswer> = {...authAnswer, userUuid: needed()};
export const curpProposal: Defaults<GeneratedCurp> = {generatedCurp: needed()};
export const recoveryStart: Defaults<RecoveryStart> = {recoveryFlowInfo: needed({})};
export const phoneRecoveryStart: Defaults<PhoneRecoveryStart> = {phone: needed()};
export const onfidoApplicant: Defaults<OnfidoApplicant> = {sdk_token: needed()};
export const socureKey: Defaults<SocureKey> = {sdkKey: needed()};

// The person and what the app shows everywhere.

export const profile: Defaults<ProfileInfo> = {phoneNumber: needed()};
export const pinChangeAnswer: Defaults<PinChangeAnswer> = {pinHash: needed()};
export const inbox: Defaults<InboxAnswer> = {notifications: needed([{}])};

export const foundAddress: Defaults<FoundAddress> = {addressMX: needed({})};
export const addedAddress: Defaults<Pick<AddressWithRole, 'address'>> = {address: needed({})};

export const savedAddresses: Defaults<AddressesAnswer> = {
  addresses: needed([{address: needed({})}]),
};

const theme: Defaults<AppTheme> = {
  colors: loadingAppTheme.colors,
  startPosition: loadingAppTheme.startPosition,
  endPosition: loadingAppTheme.endPosition,
  iconNames: loadingAppTheme.iconNames,
};
const balance: Defaults<CreditBalancePart> = {available: needed({displayValue: needed()})};
const promotion: Defaults<PromotionBanner> = {
  title: needed({label: needed()}),
  subtitle: maybe({}),
};

export const bootstrapPayload: Defaults<BootstrapPayload> = {
  appTheme: maybe(theme),
  dueDateTimer: maybe({description: needed(), dueDate: needed()}),
  creditBalance: maybe({
    total: maybe(balance),
    marketplace: maybe(balance),
    directLoan: maybe(balance),
  }),
  directLoanPromotionBanners: maybe([promotion]),
  recentlyUsedSpeiAccountNumbers: [],
  userProfile: maybe({address: maybe({})}),
  postMarketplaceSignupPath: maybe({}),
  unassignedRefundsWarning: maybe({
    unassignedRefundContainers: maybe([
      {amount: shown, unassignedRefundLoans: [{loanDetails: needed({amount: shown})}]},
    ]),
  }),
  vipPlusContainer: maybe({benefitsContainer: maybe({benefits: []})}),
  vipPlusDetails: maybe({status: text, startDate: text, expiryDate: text}),
};

const creditBreakdown: Defaults<CreditBreakdown> = {
  summary: {limit: shown, utilization: shown, available: shown, usagePercentage: 0},
};

export const accountDetails: Defaults<AccountDetails> = {
  creditContainer: maybe({
    creditAvailable: pair,
    creditUsed: pair,
    totalCredit: pair,
    breakdown: {total: creditBreakdown, directLoan: creditBreakdown},
  }),
  creditIncreaseContainers: [{progressDetails: needed({}), ctaProperties: needed({})}],
  appThemes: maybe([{...theme, uuid: needed()}]),
  streakDetails: maybe({
    currentStreak: needed({}),
    milestoneStreak: needed({}),
    reward: {},
    calendar: maybe({steps: []}),
  }),
};

export const appThemeAnswer: Defaults<AppThemeAnswer> = {theme: needed(theme)};

export const statusDetails: Defaults<StatusDetails> = {
  quest: maybe({
    taskContainers: [{breakdown: {title: '', breakdown: [{date: text, value: text}]}}],
    benefitsContainer: maybe({benefits: [text]}),
  }),
  vip: maybe({benefits: [], maintenanceConditionsContainer: maybe({conditions: []})}),
};

export const vipPlusConfirmation: Defaults<VipPlusConfirmation> = {title: needed()};

export const creditPotentialDetails: Defaults<CreditPotentialDetails> = {
  growth: needed({graphValues: needed([])}),
  potential: maybe({graphValues: needed([])}),
};

// What is sold.

const discount: Defaults<Discount> = {rule: needed({value: 0})};
export const product: Defaults<Product> = {
  priceProperties: maybe({discounts: maybe([discount])}),
  mobileInjectionParameters: maybe({webviewDataScrapingParameters: maybe({})}),
  selectableAmount: maybe({display: needed({})}),
  billPresetProperties: maybe({}),
  secondaryText: maybe({}),
  promotionBanners: maybe([promotion]),
  get children() {
    return maybe<Defaults<Product[]>>([product]);
  },
};

export const sectionsStructure: Defaults<AppSectionsStructureAnswer> = {
  sectionsStructure: needed([]),
};

export const appSection: Defaults<AppSectionResponse> = {
  categoriesResponse: maybe({
    categories: each({productUuids: []}),
    products: each(product),
    topLevelCategories: [{}],
    icons: each({}),
  }),
  productsResponse: maybe({products: [product]}),
  secondarySection: maybe({products: [product]}),
};

export const searchAnswer: Defaults<SearchAnswer> = {result: needed([{}])};

export const marketplaceProducts: Defaults<MarketplaceProducts> = {
  result: needed([{discounts: [discount]}]),
};

export const marketplaceSections: Defaults<MarketplaceSectionStructure> = {
  sections: needed([{columns: 2, filter: maybe({})}]),
};

export const catalogFilters: Defaults<CatalogFilters> = {
  categoryFilters: needed([{filterString: {}}]),
};

const category: Defaults<CommerceCategory> = {
  get category_children() {
    return maybe<Defaults<CommerceCategory[]>>([category]);
  },
};

export const productCategories: Defaults<{product_categories: CommerceCategory[]}> = {
  product_categories: needed([category]),
};
export const collections: Defaults<{collections: CommerceCollection[]}> = {
  collections: needed([{}]),
};
export const cartAnswer: Defaults<{cart: CommerceCart}> = {cart: needed({items: []})};
export const shippingOptions: Defaults<{shipping_options: {id: string}[]}> = {
  shipping_options: needed([]),
};
export const placedOrder: Defaults<{data: {display_id?: number}}> = {data: needed({})};

export const merchantDetails: Defaults<MerchantDetails> = {
  existingLoanBlock: maybe({loanDetails: pair}),
  blockEntryContainer: maybe({action}),
  promotionBanners: maybe([promotion]),
  purchasingPower: maybe(pair),
};

// Loans and payments.

/** Nobody agrees to a loan without having seen what it costs. */
const loan: Defaults<LoanTerms> = {breakdown: needed([{}]), schedule: needed([]), notes: []};

export const loanOffer: Defaults<CreateLoanResponse> = {loanInfo: needed(loan)};
export const bnplLoan: Defaults<BnplLoan> = {...loanOffer, orderUuid: needed()};
export const batchLoanOffer: Defaults<CreateBatchLoanResponse> = {
  batchTransactionUuid: needed(),
  loanInfo: needed({...loan, contractsDetails: maybe([{}])}),
};
export const refinancingPlan: Defaults<RefinancingPlan> = {loanPreview: needed(loan)};

export const inAppPaymentOptions: Defaults<InAppPaymentOptions> = {paymentOptions: needed([{}])};
export const cardPaymentOptions: Defaults<PaymentOptionsResponse> = {
  checkoutToken: needed(),
  paymentOptions: needed([{}]),
};
export const checkout: Defaults<Checkout> = {checkoutToken: needed()};

export const directLoanOptions: Defaults<DirectLoanOptions> = {
  availableAmounts: needed([{amount: needed(amountToChoose), repaymentOptions: [{}]}]),
};

export const preAuthCard: Defaults<PreAuthCard> = {key: needed()};
export const virtualCard: Defaults<VirtualCard> = {cardNumber: needed(), validDate: '', cvv2: ''};

const lateFees: Defaults<LateFeeContainer> = {lateFeeCheckpoints: [{amount: shown}]};

export const loanList: Defaults<LoanList> = {upcomingLoans: needed([{originationDate: ''}])};

export const loanContract: Defaults<LoanContractUrl> = {url: needed()};

export const loanDetails: Defaults<LoanDetails> = {
  overview: needed({
    amount: pair,
    feesAndTaxes: pair,
    balance: pair,
    cardDetails: maybe({lastFour: '', brand: ''}),
    virtualCardDetails: maybe(virtualCard),
    refinancedLoans: maybe(loanList),
  }),
  paymentSchedule: {payments: [{date: text, amountDue: pair}]},
  lateFeeContainer: maybe(lateFees),
};

const paymentRow: Defaults<PaymentRow> = {amountValue: shown};

export const upcomingPayments: Defaults<UpcomingPayments> = {
  payments: needed([paymentRow]),
  repaymentOptions: [],
};

export const pastPayments: Defaults<PastPayments> = {pastPayments: needed([paymentRow])};

export const paymentCard: Defaults<PaymentCard> = {uuid: needed(), brand: '', lastFourDigits: ''};

export const paymentHeader: Defaults<PaymentHeader> = {
  header: maybe({amountValue: shown, amountValueDisplayable: {amount: {}}, action}),
  notice: maybe({action, amountValueDisplayable: maybe({amount: needed({})})}),
  totalDue: needed({amount: {}}),
  totalOverdue: maybe({amount: needed({})}),
  speiRepaymentDetails: needed({clabe: ''}),
  cards: [paymentCard],
  validPaymentOptions: [],
};

const paymentOverview: Defaults<PaymentOverview> = {amountValue: shown};

export const paymentDetails: Defaults<PaymentDetails> = {
  overview: maybe(paymentOverview),
  header: maybe(paymentOverview),
  section: needed({
    payments: [{amount: shown, onPress: action}],
    refunds: maybe([{amount: shown}]),
  }),
};

export const cardPayment: Defaults<ThreeDSecureDetails> = {paymentIntentClientSecret: needed()};

export const transactionPage: Defaults<TransactionPage> = {
  transactions: needed([{amount: shown}]),
  hasNext: needed(),
};

export const statementDue: Defaults<UseEverywhereStatement> = {
  currentStatement: maybe({amountDue: needed(shown)}),
  pastStatement: maybe({amountDue: needed(shown)}),
};

export const lateFeeProtectionDetails: Defaults<LateFeeProtectionDetails> = {
  lateFeesAvoidedContainer: needed({feesAvoided: {display: shown}}),
  optOutAlert: needed({}),
  selectedCard: maybe({brand: '', lastFourDigits: ''}),
};

// Bills.

const bill: Defaults<Bill> = {
  balance: maybe(amount),
  availableAmounts: maybe([amountToChoose]),
  singleAvailableAmount: maybe(money),
};
export const newBill: Defaults<Bill> = {...bill, uuid: needed()};

const reminder: Defaults<BillerProductToRemind> = {
  accountId: '',
  billerProduct: {title: '', thumbnail: {}, product},
};

export const billPayReminders: Defaults<BillPayReminders> = {
  billerProductsToRemind: needed([reminder]),
};

export const billsToPay: Defaults<BillsToPay> = {
  billsToPay: needed([{formattedAmount: shown, bill, billerProductToRemind: reminder}]),
};

export const availableBillers: Defaults<AvailableBillers> = {
  billerProducts: needed([{...product, thumbnail: {}, category: {displayName: ''}}]),
};

export const billPaymentOptions: Defaults<BillPaymentOptions> = {
  paymentOptions: needed([{}]),
  paymentTypeSelectionContainer: maybe({
    payLaterContainer: needed({}),
    payNowContainer: needed({}),
    payNowOption: maybe({}),
  }),
};

// The card.

const card: Defaults<UseEverywhereCard> = {
  cardNumber: {mask: '', value: ''},
  validDate: {mask: '', value: ''},
  cvv2: {mask: '', value: ''},
};

export const cardholderNames: Defaults<CardholderNames> = {names: needed([])};

export const useEverywhereDetails: Defaults<UseEverywhereDetails> = {
  virtualCard: maybe(card),
  physicalCard: maybe(card),
  cardShippingInfoContainer: maybe({
    action,
    estimatedDeliveryDate: text,
    statusDescription: {value: ''},
    address: {label: '', value: {}},
  }),
  balance: needed(pair),
  processing: pair,
  creditAvailable: pair,
  amountDue: pair,
  positiveBalanceContainer: maybe({amount: needed({value: {display: shown}}), cta: needed({})}),
};

const datedTransactions: Defaults<DatedTransactions> = {transactions: [{amount: shown}]};

export const transactionsOverview: Defaults<TransactionsOverview> = {
  pendingTransactions: [datedTransactions],
  recentTransactions: [datedTransactions],
};

export const allTransactions: Defaults<AllTransactions> = {
  transactions: needed([datedTransactions]),
};

export const cardTransactionDetails: Defaults<CardTransactionDetails> = {
  merchantDetails: maybe({}),
  amount: needed(shown),
  status: needed({label: ''}),
  breakdown: maybe({
    originalAmount: needed(text),
    appliedDiscount: needed(text),
    finalAmount: needed(text),
  }),
};

const statement: Defaults<StatementSummary> = {
  onPress: action,
  cycleDates: {start: '', end: ''},
  topLeftContainer: text,
  bottomLeftContainer: text,
  batchFinancingDetails: maybe({originalDue: needed({}), batchFinancedDue: needed({})}),
};

export const recentStatements: Defaults<RecentStatements> = {
  seeAll: {actionType: ''},
  currentStatement: needed(statement),
  pastStatement: maybe(statement),
  datedStatementRows: [{rows: [{}]}],
};

export const statementDetails: Defaults<StatementDetails> = {
  transactions: needed([datedTransactions]),
  balance: needed(pair),
  startingBalance: maybe(pair),
  paymentsAndCredits: maybe(pair),
  newCharges: maybe(pair),
  fees: maybe(pair),
};

export const statementDetailsV2: Defaults<StatementDetailsV2> = {
  overview: needed({balance: pair}),
  dueDate: needed({payments: {amountDue: pair, date: text}}),
  lateFeeContainer: maybe(lateFees),
};

export const batchFinancingOffer: Defaults<BatchFinancingOffer> = {
  transactions: needed([{amount: needed({})}]),
};

export const batchLoanConfirmation: Defaults<ConfirmBatchLoanResponse> = {
  amountDetails: text,
  dueDateDetails: text,
};

// Inviting friends.

export const referralInvitation: Defaults<ReferralInvitation> = {message: ''};

const invitation: Defaults<SentInvitation> = {name: '', statusText: ''};

const rewardsStacking: Defaults<RewardsStackingInfo> = {
  rewards: [{futureListItem: needed({rewards: [{second: ''}]})}],
  cashRewardInfo: maybe({suggestedClabes: []}),
  sentInvitations: [invitation],
};

export const referralContacts: Defaults<ReferralContactRecord[]> = [
  {phoneNumber: needed(), title: ''},
];

export const referralsProgramme: Defaults<ReferralsProgramInfo> = {
  referralsScreenDetails: {rewardsContainer: {}},
  rewardsStackingInfo: rewardsStacking,
};

export const referralsProgrammeV2: Defaults<ReferralsV2ProgramInfo> = {
  referralsScreenDetails: {
    rewardsContainer: maybe({nextRewards: []}),
    sentInvitationsContainer: maybe({sentInvitations: [invitation]}),
  },
  rewardsStackingInfo: maybe(rewardsStacking),
  accountEntryPoint: maybe({cta: needed({})}),
};

export const waitListProgramme: Defaults<WaitListReferralProgramInfo> = {
  welcomeScreenContainer: {},
  contactAccessScreenContainer: {},
  contactsScreenContainer: {},
};

export const referralLinkInfo: Defaults<ReferralLinkInfo> = {referralsInfo: needed({})};
