import type {Blank} from '#/api/fillIn';
import type {
  AccountDetails,
  AppThemeAnswer,
  CreditBreakdown,
  CreditPotentialDetails,
  StatusDetails,
} from '#/api/types/account';
import type {AddressesAnswer} from '#/api/types/address';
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
import type {AppSectionResponse, Discount, Product} from '#/api/types/home';
import type {MerchantDetails, VirtualCard} from '#/api/types/inStore';
import type {CreateLoanResponse, LoanInfo} from '#/api/types/loanOffer';
import type {
  DirectLoanOptions,
  LateFeeContainer,
  LoanDetails,
  LoanList,
  RefinancingPlan,
} from '#/api/types/loans';
import type {MarketplaceProducts, MarketplaceSectionStructure} from '#/api/types/marketplace';
import type {
  DisplayableAmount,
  DisplayValue,
  LabelledText,
  LabelValuePair,
} from '#/api/types/money';
import type {
  LateFeeProtectionDetails,
  PastPayments,
  PaymentCard,
  PaymentDetails,
  PaymentHeader,
  PaymentOverview,
  PaymentRow,
  TransactionPage,
  UpcomingPayments,
  UseEverywhereStatement,
} from '#/api/types/payments';
import type {
  ReferralContactRecord,
  ReferralLinkInfo,
  ReferralsProgramInfo,
  ReferralsV2ProgramInfo,
  RewardsStackingInfo,
  SentInvitation,
  WaitListReferralProgramInfo,
} from '#/api/types/referrals';
import type {ServerAction} from '#/api/types/serverAction';
import type {
  AllTransactions,
  BatchFinancingOffer,
  CardTransactionDetails,
  ConfirmBatchLoanResponse,
  CreateBatchLoanResponse,
  DatedTransactions,
  RecentStatements,
  StatementDetails,
  StatementDetailsV2,
  StatementSummary,
  TransactionsOverview,
  UseEverywhereCard,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import {type AppTheme, loadingAppTheme} from '#/theme/theme';

/*
 * What the screens read without asking. Where there would be nothing to show, or something wrong,
 * such as an offer without its costs, the record counts as missing instead.
 */

const shown: Blank<DisplayValue> = {displayValue: ''};
const text: Blank<LabelledText> = {label: '', value: ''};
const pair: Blank<LabelValuePair> = {label: '', value: shown};
const amount: Blank<DisplayableAmount> = {'amount!': {}, display: shown};
const action: Blank<ServerAction> = {type: ''};

// The person and what the app shows everywhere.

export const savedAddresses: Blank<AddressesAnswer> = {'addresses?': [{'address!': {}}]};

const theme: Blank<AppTheme> = {
  colors: loadingAppTheme.colors,
  startPosition: loadingAppTheme.startPosition,
  endPosition: loadingAppTheme.endPosition,
  iconNames: loadingAppTheme.iconNames,
};
const balance: Blank<CreditBalancePart> = {'available!': {'displayValue!': ''}};
const promotion: Blank<PromotionBanner> = {'title!': {'label!': ''}};

export const bootstrapPayload: Blank<BootstrapPayload> = {
  'appTheme?': theme,
  'creditBalance?': {'total?': balance, 'marketplace?': balance, 'directLoan?': balance},
  'directLoanPromotionBanners?': [promotion],
  recentlyUsedSpeiAccountNumbers: [],
  'unassignedRefundsWarning?': {
    'unassignedRefundContainers?': [
      {amount: shown, unassignedRefundLoans: [{'loanDetails!': {amount: shown}}]},
    ],
  },
  'vipPlusContainer?': {'benefitsContainer?': {benefits: []}},
  'vipPlusDetails?': {status: text, startDate: text, expiryDate: text},
};

const creditBreakdown: Blank<CreditBreakdown> = {
  summary: {limit: shown, utilization: shown, available: shown, usagePercentage: 0},
};

export const accountDetails: Blank<AccountDetails> = {
  'creditContainer?': {
    creditAvailable: pair,
    creditUsed: pair,
    totalCredit: pair,
    breakdown: {total: creditBreakdown, directLoan: creditBreakdown},
  },
  creditIncreaseContainers: [{'progressDetails!': {}, 'ctaProperties!': {}}],
  'appThemes?': [{...theme, 'uuid!': ''}],
  'streakDetails?': {
    'currentStreak!': {},
    'milestoneStreak!': {},
    'reward?': {},
    'calendar?': {steps: []},
  },
};

export const appThemeAnswer: Blank<AppThemeAnswer> = {'theme!': theme};

export const statusDetails: Blank<StatusDetails> = {
  'quest?': {
    taskContainers: [{breakdown: {title: '', breakdown: [{date: text, value: text}]}}],
    'benefitsContainer?': {benefits: [text]},
  },
  'vip?': {benefits: [], 'maintenanceConditionsContainer?': {conditions: []}},
};

export const creditPotentialDetails: Blank<CreditPotentialDetails> = {
  'growth!': {'graphValues!': []},
  'potential?': {'graphValues!': []},
};

// What is sold.

const discount: Blank<Discount> = {'rule!': {value: 0}};
export const product: Blank<Product> = {
  'priceProperties?': {'discounts?': [discount]},
  'promotionBanners?': [promotion],
};

export const appSection: Blank<AppSectionResponse> = {
  'categoriesResponse?': {categories: {}, products: {}, topLevelCategories: [], icons: {}},
  'productsResponse?': {products: [product]},
  'secondarySection?': {products: [product]},
};

export const marketplaceProducts: Blank<MarketplaceProducts> = {
  'result?': [{discounts: [discount]}],
};

export const marketplaceSections: Blank<MarketplaceSectionStructure> = {
  'sections?': [{columns: 2}],
};

export const merchantDetails: Blank<MerchantDetails> = {
  'existingLoanBlock?': {loanDetails: pair},
  'promotionBanners?': [promotion],
  'purchasingPower?': pair,
};

// Loans and payments.

/** Nobody agrees to a loan without having seen what it costs. */
const loan: Blank<LoanInfo> = {'breakdown!': [], 'schedule!': [], notes: []};

export const loanOffer: Blank<CreateLoanResponse> = {'loanInfo!': loan};
export const batchLoanOffer: Blank<CreateBatchLoanResponse> = {'loanInfo!': loan};
export const refinancingPlan: Blank<RefinancingPlan> = {'loanPreview!': loan};

export const directLoanOptions: Blank<DirectLoanOptions> = {
  'availableAmounts?': [{'amount!': amount, repaymentOptions: []}],
};

export const virtualCard: Blank<VirtualCard> = {cardNumber: '', validDate: '', cvv2: ''};

const lateFees: Blank<LateFeeContainer> = {lateFeeCheckpoints: [{amount: shown}]};

export const loanList: Blank<LoanList> = {'upcomingLoans!': []};

export const loanDetails: Blank<LoanDetails> = {
  'overview!': {
    amount: pair,
    feesAndTaxes: pair,
    balance: pair,
    'cardDetails?': {lastFour: '', brand: ''},
    'virtualCardDetails?': virtualCard,
    'refinancedLoans?': loanList,
  },
  paymentSchedule: {payments: [{date: text, amountDue: pair}]},
  'lateFeeContainer?': lateFees,
};

const paymentRow: Blank<PaymentRow> = {amountValue: shown};

export const upcomingPayments: Blank<UpcomingPayments> = {
  'payments?': [paymentRow],
  repaymentOptions: [],
};

export const pastPayments: Blank<PastPayments> = {'pastPayments?': [paymentRow]};

export const paymentCard: Blank<PaymentCard> = {brand: '', lastFourDigits: ''};

export const paymentHeader: Blank<PaymentHeader> = {
  'header?': {amountValue: shown, amountValueDisplayable: {amount: {}}, action},
  'notice?': {action, 'amountValueDisplayable?': {'amount!': {}}},
  'totalDue?': {amount: {}},
  cards: [paymentCard],
  validPaymentOptions: [],
};

const paymentOverview: Blank<PaymentOverview> = {amountValue: shown};

export const paymentDetails: Blank<PaymentDetails> = {
  'overview?': paymentOverview,
  'header?': paymentOverview,
  'section!': {payments: [{amount: shown, onPress: action}], 'refunds?': [{amount: shown}]},
};

export const transactionPage: Blank<TransactionPage> = {'transactions?': [{amount: shown}]};

export const statementDue: Blank<UseEverywhereStatement> = {
  'currentStatement?': {'amountDue!': shown},
  'pastStatement?': {'amountDue!': shown},
};

export const lateFeeProtectionDetails: Blank<LateFeeProtectionDetails> = {
  'lateFeesAvoidedContainer?': {feesAvoided: {display: shown}},
  'selectedCard?': paymentCard,
};

// Bills.

export const bill: Blank<Bill> = {'balance?': amount, 'availableAmounts?': [amount]};

const reminder: Blank<BillerProductToRemind> = {
  accountId: '',
  billerProduct: {title: '', thumbnail: {}, product},
};

export const billPayReminders: Blank<BillPayReminders> = {'billerProductsToRemind?': [reminder]};

export const billsToPay: Blank<BillsToPay> = {
  'billsToPay?': [{formattedAmount: shown, bill, billerProductToRemind: reminder}],
};

export const availableBillers: Blank<AvailableBillers> = {
  'billerProducts?': [{...product, thumbnail: {}, category: {displayName: ''}}],
};

export const billPaymentOptions: Blank<BillPaymentOptions> = {
  'paymentTypeSelectionContainer?': {'payLaterContainer!': {}, 'payNowContainer!': {}},
};

// The card.

const card: Blank<UseEverywhereCard> = {
  cardNumber: {mask: '', value: ''},
  validDate: {mask: '', value: ''},
  cvv2: {mask: '', value: ''},
};

export const useEverywhereDetails: Blank<UseEverywhereDetails> = {
  'virtualCard?': card,
  'physicalCard?': card,
  'cardShippingInfoContainer?': {
    action,
    estimatedDeliveryDate: text,
    statusDescription: {value: ''},
    address: {label: '', value: {}},
  },
  'balance?': pair,
  processing: pair,
  creditAvailable: pair,
  amountDue: pair,
  'positiveBalanceContainer?': {'amount!': {value: {display: shown}}, 'cta!': {}},
};

const datedTransactions: Blank<DatedTransactions> = {transactions: [{amount: shown}]};

export const transactionsOverview: Blank<TransactionsOverview> = {
  pendingTransactions: [datedTransactions],
  recentTransactions: [datedTransactions],
};

export const allTransactions: Blank<AllTransactions> = {'transactions!': [datedTransactions]};

export const cardTransactionDetails: Blank<CardTransactionDetails> = {
  'status?': {label: ''},
  'breakdown?': {'originalAmount!': text, 'appliedDiscount!': text, 'finalAmount!': text},
};

const statement: Blank<StatementSummary> = {
  onPress: action,
  cycleDates: {start: '', end: ''},
  topLeftContainer: text,
  bottomLeftContainer: text,
  'batchFinancingDetails?': {'originalDue!': {}, 'batchFinancedDue!': {}},
};

export const recentStatements: Blank<RecentStatements> = {
  seeAll: {actionType: ''},
  'currentStatement?': statement,
  'pastStatement?': statement,
  datedStatementRows: [{rows: []}],
};

export const statementDetails: Blank<StatementDetails> = {
  'transactions?': [datedTransactions],
  'balance?': pair,
  'startingBalance?': pair,
  'paymentsAndCredits?': pair,
  'newCharges?': pair,
  'fees?': pair,
};

export const statementDetailsV2: Blank<StatementDetailsV2> = {
  'overview?': {balance: pair},
  'dueDate?': {payments: {amountDue: pair, date: text}},
  'lateFeeContainer?': lateFees,
};

export const batchFinancingOffer: Blank<BatchFinancingOffer> = {'transactions?': [{'amount!': {}}]};

export const batchLoanConfirmation: Blank<ConfirmBatchLoanResponse> = {
  amountDetails: text,
  dueDateDetails: text,
};

// Inviting friends.

const invitation: Blank<SentInvitation> = {name: ''};

const rewardsStacking: Blank<RewardsStackingInfo> = {
  rewards: [{'futureListItem!': {rewards: [{second: ''}]}}],
  'cashRewardInfo?': {suggestedClabes: []},
  sentInvitations: [invitation],
};

export const referralContacts: Blank<ReferralContactRecord[]> = [{'phoneNumber!': '', title: ''}];

export const referralsProgramme: Blank<ReferralsProgramInfo> = {
  referralsScreenDetails: {rewardsContainer: {}},
  rewardsStackingInfo: rewardsStacking,
};

export const referralsProgrammeV2: Blank<ReferralsV2ProgramInfo> = {
  referralsScreenDetails: {
    'rewardsContainer?': {nextRewards: []},
    'sentInvitationsContainer?': {sentInvitations: [invitation]},
  },
  'rewardsStackingInfo?': rewardsStacking,
  'accountEntryPoint?': {'cta!': {}},
};

export const waitListProgramme: Blank<WaitListReferralProgramInfo> = {
  welcomeScreenContainer: {},
  contactAccessScreenContainer: {},
  contactsScreenContainer: {},
};

export const referralLinkInfo: Blank<ReferralLinkInfo> = {'referralsInfo!': {}};
