import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {DeviceStateReport} from '../../src/api/types/deviceState';
import type {PhoneNumber} from '../../src/api/types/session';
import {describeIdentityCheck} from '../account/identityCheck';
import {membershipOf} from '../account/membership';
import {themes} from '../account/themes';
import {describeVipPlus} from '../account/vipPlus';
import {hasCredit} from '../home/credit';
import {summaryOf} from '../ledger/summary';
import {del, get, post, put, Refusal} from '../operation';
import {
  endSessions,
  findUser,
  hashPin,
  issueToken,
  makeNewUser,
  nameOf,
  perUser,
  type User,
} from '../users';

const VERIFICATION_CODE = '12345';
const APPROVAL_MS = 4000;

const ON_WAITLIST: BootstrapPayload['applicationState'] = {
  state: 'WAITLIST',
  isWaitlisted: true,
  title: 'Estás en la lista de espera',
  description: 'Te avisaremos en cuanto puedas usar tu crédito.',
};

/** The state of the credit application, by the last two digits of the phone number. */
const APPLICATIONS: Record<string, BootstrapPayload['applicationState']> = {
  44: {
    state: 'CREDIT_CHECK_ACCEPTED_WB',
    title: 'Ya casi está tu crédito',
    description: 'Solo nos falta tu ubicación para aprobarlo.',
  },
  55: {state: 'REJECTED', isRejected: true},
  66: ON_WAITLIST,
  67: ON_WAITLIST,
};

/** The credit application of a new user. It is approved some seconds after the sign-up. */
const IN_REVIEW: BootstrapPayload['applicationState'] = {
  state: 'CREDIT_CHECK_ACCEPTED',
  title: 'Estamos revisando tu solicitud',
  description: 'En un momento sabrás si tu crédito está listo.',
};

const IN_STORE_BANNER = {
  title: 'Tu crédito también vale en tiendas',
  description: 'Las que tienes cerca están en “En tienda”.',
  bannerType: 'INFO',
};

const FREE_DELIVERY = {
  uuid: 'c2b1f8ce-9b39-4a59-8f6e-0a8d9c5d1e18',
  contentUrl: '/api/notices/free-delivery',
};

const phoneEndingOf = ({firstPhone}: User) => firstPhone.slice(-2);

/** The user's bootstrap payload. Other files in `areas` change its properties. */
export const payloadOf = perUser<BootstrapPayload>(user => ({
  user: {uuid: user.uuid, admin: phoneEndingOf(user) === '15'},
  userProfile: {
    displayName: nameOf(user),
    address: {addressMX: user.homeAddress},
    // Users without credit can't invite friends, unless they are in the waitlist's referral programme.
    hasReferrals: hasCredit(user),
    hasReferralsV2: hasCredit(user) && phoneEndingOf(user) !== '12',
    isInWaitlistReferralsProgram: phoneEndingOf(user) === '67',
  },
  hasInboxNotifications: true,
  promptForInAppReview: phoneEndingOf(user) === '00',
  showMarketplaceTab: hasCredit(user),
  showUseEverywhereTab: hasCredit(user),
  experiments: [
    {key: 'ott_tap_to_pay', value: 'on'},
    {key: 'homescreen_referrals', value: 'on'},
    {key: 'debt_refinancing_confirmation_screen', value: 'true'},
    {key: 'bill_pay_hub', value: 'on'},
    {key: 'marketplace', value: hasCredit(user) ? 'on' : 'control'},
    {key: 'use_everywhere_statement_details', value: 'true'},
    {
      key: 'identity_verification_provider',
      value: phoneEndingOf(user) === '20' ? 'socure' : 'onfido',
    },
  ],
  applicationState: APPLICATIONS[phoneEndingOf(user)] ?? (user.isNew ? IN_REVIEW : undefined),
  webSignup: phoneEndingOf(user) === '44',
  userStatus: membershipOf(user),
  hasStreaks: hasCredit(user),
  appTheme: themes[0],
  verificationSteps: [],
  inAppNotification: phoneEndingOf(user) === '18' ? FREE_DELIVERY : null,
}));

export const statusOf = (user: User) => payloadOf(user).applicationState?.state ?? 'APPROVED';

export function approveSoon(user: User) {
  const approve = () => {
    payloadOf(user).applicationState = {state: 'APPROVED'};
  };
  setTimeout(approve, APPROVAL_MS).unref();
}

export function phoneIn(body: Record<string, unknown>): string {
  const phone = (body.phoneNumber as PhoneNumber).number;
  if (!/^\+\d{10,15}$/.test(phone)) {
    throw new Refusal(400, {message: 'Revisa tu número de teléfono.'});
  }
  return phone;
}

/** Returns the phone number in the request. Rejects the request if the code is wrong. */
export function confirmedPhoneIn(body: Record<string, unknown>): string {
  if (body.code !== VERIFICATION_CODE) {
    throw new Refusal(400, {message: 'Ese código no es correcto. Revísalo e inténtalo de nuevo.'});
  }
  return phoneIn(body);
}

export const operations = [
  post('code/send', ({body}) => void phoneIn(body), 'NONE'),

  put(
    'code/confirm',
    ({body}) => {
      const phone = confirmedPhoneIn(body);
      const user = findUser(phone);
      return user ? issueToken(user, 'LOGIN') : issueToken(makeNewUser(phone), 'SIGNUP');
    },
    'NONE',
  ),

  post(
    'login/pin',
    ({user, body}) => {
      if (body.pin !== user.pin) {
        throw new Refusal(401, {message: 'Ese no es tu NIP. Inténtalo de nuevo.'});
      }
      return {...issueToken(user, 'API'), loanApplicationState: statusOf(user)};
    },
    'LOGIN',
  ),

  del('logout', ({user}) => endSessions(user)),

  get('v2/bootstrap', async ({user}) => ({
    ...payloadOf(user),
    ...summaryOf(user),
    ...describeVipPlus(user),
    accountBanner: statusOf(user) === 'APPROVED' ? IN_STORE_BANNER : undefined,
    ...describeIdentityCheck(user),
    pinHash: await hashPin(user.pin),
  })),

  post('device/state', ({user, body}) => {
    const {location} = body.state as DeviceStateReport['state'];
    // This credit application was only waiting for the device's location.
    if (location && statusOf(user) === 'CREDIT_CHECK_ACCEPTED_WB') {
      payloadOf(user).applicationState = IN_REVIEW;
      approveSoon(user);
    }
  }),
  put('notifications/register', () => {}),
];
