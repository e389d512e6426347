import {APP_STORE_URI} from '#/api/endpoints';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import type {ServerActionPress} from '#/components/serverActions';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {navigateByName} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {storeReference} from '#/core/storeReference';
import {getPastPayment, getStatementDetails, getUpcomingPayment} from '#/credit/actions';
import {sendVerificationEmailAction} from '#/features/account/email-edit/actions';
import {hideAppRating} from '#/features/home/inbox/actions';
import {getCanSkipAccess, getHasReferralsV2} from '#/features/referrals/selectors';
import {
  getLoanDetails,
  getPaymentOptions,
  getTransactionDetails,
  setSelectedTransaction,
} from '#/features/use-everywhere/actions';
import {attribution} from '#/platform/attribution';
import {openAddress} from '#/platform/openAddress';
import {settings} from '#/platform/settings';
import {showAlert} from '#/platform/showAlert';
import {requestStoreReview} from '#/platform/storeReview';
import {openStoreUrl} from '#/session/force-upgrade/openStoreUrl';

const {dispatch, getState} = storeReference;

function logEvent(name: PlainEventName | undefined) {
  if (name) {
    dispatch(emitAnalyticEventAction({name}));
  }
}

/** Creates a handler that opens a route. If an event is given, the handler logs it. */
const openRoute = (routeName: string, eventName?: PlainEventName) => () => {
  logEvent(eventName);
  navigateByName(routeName);
};

/**
 * Creates a handler that opens a tab. If the pressed component has an analytics event, the handler logs it.
 */
const openTab =
  (routeName: string) =>
  ({action, analyticsEventName, analyticsParameterKey}: ServerActionPress) => {
    if (analyticsEventName) {
      const params = {[analyticsParameterKey ?? '']: action.type};
      dispatch(emitAnalyticEventAction({name: analyticsEventName, params}));
    }
    navigateByName(routeName);
  };

/** Percent-encodes a web address, except for the parts that are already encoded. */
const encodeAddress = (address: string) => encodeURI(address).replaceAll('%25', '%');

function openInBrowser(url: string) {
  if (url) {
    openAddress(encodeAddress(url)).catch(() => {
      dispatch(emitAnalyticEventAction({name: 'INVALID_URL_CLICKED', params: {url}}));
    });
  }
}

function openLinkOrPage(address: string) {
  if (address.startsWith(settings.linkAddress)) {
    attribution.openLink(address).catch(() => {});
  } else {
    openInBrowser(address);
  }
}

function goToReferrals(press: ServerActionPress) {
  logEvent(press.analyticsEventName);
  if (getCanSkipAccess(getState())) {
    navigateByName(getHasReferralsV2(getState()) ? 'ReferralsV2' : 'Referrals');
  } else {
    navigateByName('ContactPermissions');
  }
}

function declineRating({analyticsEventName, notificationUuid}: ServerActionPress) {
  logEvent(analyticsEventName);
  dispatch(hideAppRating(notificationUuid));
}

/** The handlers of the types of actions. The second argument is the action's payload. */
const actionHandlers: Record<string, (press: ServerActionPress, payload: string) => void> = {
  ACCOUNT: openTab('Account'),
  HOME: openTab('Home'),
  FORCE_OPEN_URL_OUTSIDE_APP: (_, address) => openInBrowser(address.trim()),
  OPEN_URL: (_, address) => openLinkOrPage(address.trim()),
  SEND_VERIFICATION_EMAIL() {
    dispatch(sendVerificationEmailAction());
    navigateByName('Home');
  },
  GO_TO_VIP_PLUS_BENEFITS: openRoute('VipPlusSubscribe'),
  PHYSICAL_CARD_SHIPPING_DETAILS: openRoute(
    'UseEverywhereDeliveryDetails',
    'PHYSICAL_CARD_SHIPPING_DETAILS_TAP',
  ),
  PHYSICAL_CARD_ACTIVATE: openRoute(
    'UseEverywherePhysicalCardActivate',
    'PHYSICAL_CARD_ACTIVATE_TAP',
  ),
  RATE_APP(press) {
    requestStoreReview().catch(reportError);
    declineRating(press);
  },
  RATE_APP_DECLINE: declineRating,
  SEE_ALL_UE_STATEMENT: openRoute('UseEverywhereStatements'),
  GO_TO_USE_EVERYWHERE_TXN(_, transactionUuid) {
    dispatch(setSelectedTransaction(null));
    navigateByName('UseEverywhereTransactionDetails');
    dispatch(getTransactionDetails(transactionUuid));
  },
  GO_TO_PAST_PAYMENT: (_, uuid) => dispatch(getPastPayment(uuid)),
  GO_TO_UPCOMING_PAYMENT: (_, uuid) => dispatch(getUpcomingPayment(uuid)),
  GO_TO_UE_STATEMENT: (_, uuid) => dispatch(getStatementDetails(uuid)),
  REPAY_LOAN: openRoute('MakePaymentSingleOption', 'REPAYMENT_NOTICE_TAP'),
  GO_TO_LATE_FEE_PROTECTION: openRoute('LateFeeProtection'),
  GO_TO_REFERRALS: goToReferrals,
  GO_TO_REFERRALS_SENT_INVITATIONS: openRoute('ReferralsSentInvitations'),
  GO_TO_REFERRALS_REWARDS_SCREEN: openRoute('ReferralsRewards'),
  GO_TO_CASH_REWARD_SCREEN: openRoute('CashRewardScreen'),
  FINANCE_USE_EVERYWHERE_TXN: (_, uuid) => dispatch(getPaymentOptions(uuid)),
  GO_TO_LOAN_DETAILS: (_, uuid) => dispatch(getLoanDetails(uuid)),
  GO_TO_SETTINGS: openRoute('ContactPermissions'),
  GO_TO_REPAYMENT: openRoute('Repayment', 'REPAYMENT_NOTICE_TAP'),
  REPAYMENT: openRoute('Repayment'),
  WHATSAPP_SUPPORT() {
    const params = {menuItem: 'SUPPORT'};
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_NOTICE_TAP', params}));
    sendWhatsAppMessageOrEmail();
  },
  WHATSAPP_REQUEST_CARD: (_, message) => sendWhatsAppMessageOrEmail(message),
  VERIFY_IDENTITY(_, description) {
    dispatch(emitAnalyticEventAction({name: 'VERIFY_IDENTITY', params: {description}}));
    navigateByName('InterventionEntry');
  },
  GO_TO_UNASSIGNED_REFUNDS: openRoute('UnassignedRefunds'),
  GO_TO_MARKETPLACE: openRoute('MarketplaceHomeScreenV2'),
  GO_TO_REFINANCE_LOAN_PLAN: openRoute('LoanRefinancingPaymentOptions'),
  DOWNLOAD_UPGRADE: () => openStoreUrl(APP_STORE_URI),
};

/** Performs the action of a button from the back end. */
export function startServerAction(press: ServerActionPress) {
  const {type, payload} = press.action;
  const handler = actionHandlers[type];
  if (handler) {
    handler(press, payload ?? '');
  } else {
    const name = 'UNHANDLED_SERVER_DRIVEN_ACTION_TYPE';
    dispatch(emitAnalyticEventAction({name, params: {type}}));
    showAlert({title: 'Action is not handled by ActionComponent'});
  }
}
