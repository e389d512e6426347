import {type Blank, each, maybe, needed} from '#/api/fillIn';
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

const shown: Blank<DisplayValue> = {displayValue: ''};
const text: Blank<LabelledText> = {label: '', value: ''};
const pair: Blank<LabelValuePair> = {label: '', value: shown};
const money: Blank<Money> = {amountE5: needed()};
const amount: Blank<DisplayableAmount> = {amount: needed(money), display: shown};
/** Nobody can choose an amount that isn't shown. */
const amountToChoose: Blank<DisplayableAmount> = {
  ...amount,
  display: needed({displayValue: needed()}),
};
const action: Blank<ServerAction> = {type: ''};

// Signing in and up.

export const authAnswer: Blank<AuthAnswer> = {token: needed(), authAction: needed()};
export const curpRecoveryAnswer: Blank<CurpRecoveryAnswer> = {...authAnswer, maskedEmail: ''};
export const signupAnswer: Blank<SignupAnswer> = {...authAnswer, userUuid: needed()};
export const curpProposal: Blank<GeneratedCurp> = {generatedCurp: needed()};
export const recoveryStart: Blank<RecoveryStart> = {recoveryFlowInfo: needed({})};
export const phoneRecoveryStart: Blank<PhoneRecoveryStart> = {phone: needed()};
export const onfidoApplicant: Blank<OnfidoApplicant> = {sdk_token: needed()};
export const socureKey: Blank<SocureKey> = {sdkKey: needed()};

// The person and what the app shows everywhere.

export const profile: Blank<ProfileInfo> = {phoneNumber: needed()};
export const pinChangeAnswer: Blank<PinChangeAnswer> = {pinHash: needed()};
export const inbox: Blank<InboxAnswer> = {notifications: needed([{}])};

export const foundAddress: Blank<FoundAddress> = {addressMX: needed({})};
export const addedAddress: Blank<Pick<AddressWithRole, 'address'>> = {address: needed({})};

export const savedAddresses: Blank<AddressesAnswer> = {addresses: needed([{address: needed({})}])};

const theme: Blank<AppTheme> = {
  colors: loadingAppTheme.colors,
  startPosition: loadingAppTheme.startPosition,
  endPosition: loadingAppTheme.endPosition,
  iconNames: loadingAppTheme.iconNames,
};
const balance: Blank<CreditBalancePart> = {available: needed({displayValue: needed()})};
const promotion: Blank<PromotionBanner> = {
  title: needed({label: needed()}),
  subtitle: maybe({}),
};

export const bootstrapPayload: Blank<BootstrapPayload> = {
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

const creditBreakdown: Blank<CreditBreakdown> = {
  summary: {limit: shown, utilization: shown, available: shown, usagePercentage: 0},
};

export const accountDetails: Blank<AccountDetails> = {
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

export const appThemeAnswer: Blank<AppThemeAnswer> = {theme: needed(theme)};

export const statusDetails: Blank<StatusDetails> = {
  quest: maybe({
    taskContainers: [{breakdown: {title: '', breakdown: [{date: text, value: text}]}}],
    benefitsContainer: maybe({benefits: [text]}),
  }),
  vip: maybe({benefits: [], maintenanceConditionsContainer: maybe({conditions: []})}),
};

export const vipPlusConfirmation: Blank<VipPlusConfirmation> = {title: needed()};

export const creditPotentialDetails: Blank<CreditPotentialDetails> = {
  growth: needed({graphValues: needed([])}),
  potential: maybe({graphValues: needed([])}),
};

// What is sold.

const discount: Blank<Discount> = {rule: needed({value: 0})};
export const product: Blank<Product> = {
  priceProperties: maybe({discounts: maybe([discount])}),
  mobileInjectionParameters: maybe({webviewDataScrapingParameters: maybe({})}),
  selectableAmount: maybe({display: needed({})}),
  billPresetProperties: maybe({}),
  secondaryText: maybe({}),
  promotionBanners: maybe([promotion]),
  get children() {
    return maybe<Blank<Product[]>>([product]);
  },
};

export const sectionsStructure: Blank<AppSectionsStructureAnswer> = {
  sectionsStructure: needed([]),
};

export const appSection: Blank<AppSectionResponse> = {
  categoriesResponse: maybe({
    categories: each({productUuids: []}),
    products: each(product),
    topLevelCategories: [{}],
    icons: each({}),
  }),
  productsResponse: maybe({products: [product]}),
  secondarySection: maybe({products: [product]}),
};

export const searchAnswer: Blank<SearchAnswer> = {result: needed([{}])};

export const marketplaceProducts: Blank<MarketplaceProducts> = {
  result: needed([{discounts: [discount]}]),
};

export const marketplaceSections: Blank<MarketplaceSectionStructure> = {
  sections: needed([{columns: 2, filter: maybe({})}]),
};

export const catalogFilters: Blank<CatalogFilters> = {
  categoryFilters: needed([{filterString: {}}]),
};

const category: Blank<CommerceCategory> = {
  get category_children() {
    return maybe<Blank<CommerceCategory[]>>([category]);
  },
};

export const productCategories: Blank<{product_categories: CommerceCategory[]}> = {
  product_categories: needed([category]),
};
export const collections: Blank<{collections: CommerceCollection[]}> = {
  collections: needed([{}]),
};
export const cartAnswer: Blank<{cart: CommerceCart}> = {cart: needed({items: []})};
export const shippingOptions: Blank<{shipping_options: {id: string}[]}> = {
  shipping_options: needed([]),
};
export const placedOrder: Blank<{data: {display_id?: number}}> = {data: needed({})};

export const merchantDetails: Blank<MerchantDetails> = {
  existingLoanBlock: maybe({loanDetails: pair}),
  blockEntryContainer: maybe({action}),
  promotionBanners: maybe([promotion]),
  purchasingPower: maybe(pair),
};

// Loans and payments.

/** Nobody agrees to a loan without having seen what it costs. */
const loan: Blank<LoanTerms> = {breakdown: needed([{}]), schedule: needed([]), notes: []};

export const loanOffer: Blank<CreateLoanResponse> = {loanInfo: needed(loan)};
export const bnplLoan: Blank<BnplLoan> = {...loanOffer, orderUuid: needed()};
export const batchLoanOffer: Blank<CreateBatchLoanResponse> = {
  batchTransactionUuid: needed(),
  loanInfo: needed({...loan, contractsDetails: maybe([{}])}),
};
export const refinancingPlan: Blank<RefinancingPlan> = {loanPreview: needed(loan)};

export const inAppPaymentOptions: Blank<InAppPaymentOptions> = {paymentOptions: needed([{}])};
export const cardPaymentOptions: Blank<PaymentOptionsResponse> = {
  checkoutToken: needed(),
  paymentOptions: needed([{}]),
};
export const checkout: Blank<Checkout> = {checkoutToken: needed()};

export const directLoanOptions: Blank<DirectLoanOptions> = {
  availableAmounts: needed([{amount: needed(amountToChoose), repaymentOptions: [{}]}]),
};

export const preAuthCard: Blank<PreAuthCard> = {key: needed()};
export const virtualCard: Blank<VirtualCard> = {cardNumber: needed(), validDate: '', cvv2: ''};

const lateFees: Blank<LateFeeContainer> = {lateFeeCheckpoints: [{amount: shown}]};

export const loanList: Blank<LoanList> = {upcomingLoans: needed([{originationDate: ''}])};

export const loanContract: Blank<LoanContractUrl> = {url: needed()};

export const loanDetails: Blank<LoanDetails> = {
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

const paymentRow: Blank<PaymentRow> = {amountValue: shown};

export const upcomingPayments: Blank<UpcomingPayments> = {
  payments: needed([paymentRow]),
  repaymentOptions: [],
};

export const pastPayments: Blank<PastPayments> = {pastPayments: needed([paymentRow])};

export const paymentCard: Blank<PaymentCard> = {uuid: needed(), brand: '', lastFourDigits: ''};

export const paymentHeader: Blank<PaymentHeader> = {
  header: maybe({amountValue: shown, amountValueDisplayable: {amount: {}}, action}),
  notice: maybe({action, amountValueDisplayable: maybe({amount: needed({})})}),
  totalDue: needed({amount: {}}),
  totalOverdue: maybe({amount: needed({})}),
  speiRepaymentDetails: needed({clabe: ''}),
  cards: [paymentCard],
  validPaymentOptions: [],
};

const paymentOverview: Blank<PaymentOverview> = {amountValue: shown};

export const paymentDetails: Blank<PaymentDetails> = {
  overview: maybe(paymentOverview),
  header: maybe(paymentOverview),
  section: needed({
    payments: [{amount: shown, onPress: action}],
    refunds: maybe([{amount: shown}]),
  }),
};

export const cardPayment: Blank<ThreeDSecureDetails> = {paymentIntentClientSecret: needed()};

export const transactionPage: Blank<TransactionPage> = {
  transactions: needed([{amount: shown}]),
  hasNext: needed(),
};

export const statementDue: Blank<UseEverywhereStatement> = {
  currentStatement: maybe({amountDue: needed(shown)}),
  pastStatement: maybe({amountDue: needed(shown)}),
};

export const lateFeeProtectionDetails: Blank<LateFeeProtectionDetails> = {
  lateFeesAvoidedContainer: needed({feesAvoided: {display: shown}}),
  optOutAlert: needed({}),
  selectedCard: maybe({brand: '', lastFourDigits: ''}),
};

// Bills.

const bill: Blank<Bill> = {
  balance: maybe(amount),
  availableAmounts: maybe([amountToChoose]),
  singleAvailableAmount: maybe(money),
};
export const newBill: Blank<Bill> = {...bill, uuid: needed()};

const reminder: Blank<BillerProductToRemind> = {
  accountId: '',
  billerProduct: {title: '', thumbnail: {}, product},
};

export const billPayReminders: Blank<BillPayReminders> = {
  billerProductsToRemind: needed([reminder]),
};

export const billsToPay: Blank<BillsToPay> = {
  billsToPay: needed([{formattedAmount: shown, bill, billerProductToRemind: reminder}]),
};

export const availableBillers: Blank<AvailableBillers> = {
  billerProducts: needed([{...product, thumbnail: {}, category: {displayName: ''}}]),
};

export const billPaymentOptions: Blank<BillPaymentOptions> = {
  paymentOptions: needed([{}]),
  paymentTypeSelectionContainer: maybe({
    payLaterContainer: needed({}),
    payNowContainer: needed({}),
    payNowOption: maybe({}),
  }),
};

// The card.

const card: Blank<UseEverywhereCard> = {
  cardNumber: {mask: '', value: ''},
  validDate: {mask: '', value: ''},
  cvv2: {mask: '', value: ''},
};

export const cardholderNames: Blank<CardholderNames> = {names: needed([])};

export const useEverywhereDetails: Blank<UseEverywhereDetails> = {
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

const datedTransactions: Blank<DatedTransactions> = {transactions: [{amount: shown}]};

export const transactionsOverview: Blank<TransactionsOverview> = {
  pendingTransactions: [datedTransactions],
  recentTransactions: [datedTransactions],
};

export const allTransactions: Blank<AllTransactions> = {transactions: needed([datedTransactions])};

export const cardTransactionDetails: Blank<CardTransactionDetails> = {
  merchantDetails: maybe({}),
  amount: needed(shown),
  status: needed({label: ''}),
  breakdown: maybe({
    originalAmount: needed(text),
    appliedDiscount: needed(text),
    finalAmount: needed(text),
  }),
};

const statement: Blank<StatementSummary> = {
  onPress: action,
  cycleDates: {start: '', end: ''},
  topLeftContainer: text,
  bottomLeftContainer: text,
  batchFinancingDetails: maybe({originalDue: needed({}), batchFinancedDue: needed({})}),
};

export const recentStatements: Blank<RecentStatements> = {
  seeAll: {actionType: ''},
  currentStatement: needed(statement),
  pastStatement: maybe(statement),
  datedStatementRows: [{rows: [{}]}],
};

export const statementDetails: Blank<StatementDetails> = {
  transactions: needed([datedTransactions]),
  balance: needed(pair),
  startingBalance: maybe(pair),
  paymentsAndCredits: maybe(pair),
  newCharges: maybe(pair),
  fees: maybe(pair),
};

export const statementDetailsV2: Blank<StatementDetailsV2> = {
  overview: needed({balance: pair}),
  dueDate: needed({payments: {amountDue: pair, date: text}}),
  lateFeeContainer: maybe(lateFees),
};

export const batchFinancingOffer: Blank<BatchFinancingOffer> = {
  transactions: needed([{amount: needed({})}]),
};

export const batchLoanConfirmation: Blank<ConfirmBatchLoanResponse> = {
  amountDetails: text,
  dueDateDetails: text,
};

// Inviting friends.

export const referralInvitation: Blank<ReferralInvitation> = {message: ''};

const invitation: Blank<SentInvitation> = {name: '', statusText: ''};

const rewardsStacking: Blank<RewardsStackingInfo> = {
  rewards: [{futureListItem: needed({rewards: [{second: ''}]})}],
  cashRewardInfo: maybe({suggestedClabes: []}),
  sentInvitations: [invitation],
};

export const referralContacts: Blank<ReferralContactRecord[]> = [
  {phoneNumber: needed(), title: ''},
];

export const referralsProgramme: Blank<ReferralsProgramInfo> = {
  referralsScreenDetails: {rewardsContainer: {}},
  rewardsStackingInfo: rewardsStacking,
};

export const referralsProgrammeV2: Blank<ReferralsV2ProgramInfo> = {
  referralsScreenDetails: {
    rewardsContainer: maybe({nextRewards: []}),
    sentInvitationsContainer: maybe({sentInvitations: [invitation]}),
  },
  rewardsStackingInfo: maybe(rewardsStacking),
  accountEntryPoint: maybe({cta: needed({})}),
};

export const waitListProgramme: Blank<WaitListReferralProgramInfo> = {
  welcomeScreenContainer: {},
  contactAccessScreenContainer: {},
  contactsScreenContainer: {},
};

export const referralLinkInfo: Blank<ReferralLinkInfo> = {referralsInfo: needed({})};
