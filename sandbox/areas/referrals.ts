import type {
  DeviceContact,
  ReferralContactRecord,
  ReferralInvitation,
  ReferralLinkInfo,
  RewardSucceededInfo,
  SentInvitation,
  WaitListReferralProgramInfo,
} from '../../src/api/types/referrals';
import type {PhoneNumber} from '../../src/api/types/session';
import {formatDate} from '../ledger/calendar';
import {isClabe} from '../ledger/clabe';
import {formatMoney} from '../ledger/money';
import {get, post, put, Refusal} from '../operation';
import {addressBookOf} from '../referrals/addressBook';
import {describeProgramme, describeProgrammeV2, programmeOf, toE164} from '../referrals/programme';
import {findUser, type User} from '../users';

/** CLABEs that end in 0000 belong to closed bank accounts, so the bank returns the money. */
const CLOSED_ACCOUNT = /0000$/;

/**
 * For phone numbers in Guadalajara, the back end sends the invitation. For others, the user sends it in
 * WhatsApp.
 */
const GETS_TEXT_MESSAGE = /^\+5233/;

/**
 * Returns a friend's phone number as it is written in the address book, because the app identifies contacts
 * by it.
 */
function numberIn({referredPhoneNumber}: Record<string, unknown>): string {
  const {number} = referredPhoneNumber as PhoneNumber;
  if (number.replace(/\D/g, '').length < 10) {
    throw new Refusal(400, {message: 'Revisa el número de tu contacto.'});
  }
  return number;
}

const linkOf = ({uuid}: User): string => `https://links.tavu.example/invita/${uuid.slice(0, 8)}`;

const invitationTo = (user: User, number: string) => programmeOf(user).invited.get(toE164(number));

function processContact(user: User, contact: DeviceContact): ReferralContactRecord {
  const {number = '', label = ''} = contact.phoneNumber;
  const invitation = invitationTo(user, number);
  return {
    phoneNumber: number,
    title: `${contact.givenName} ${contact.familyName}`.trim(),
    label,
    phoneNumberLabel: label,
    canSendReminder: Boolean(invitation?.phoneNumber),
    isEligible: !findUser(toE164(number)),
    wasReferred: Boolean(invitation),
  };
}

const nameInBook = (user: User, number: string): string => {
  const friend = addressBookOf(user).find(({phoneNumbers}) =>
    phoneNumbers.some(phone => toE164(phone.number) === toE164(number)),
  );
  return friend ? `${friend.givenName} ${friend.familyName}`.trim() || number : number;
};

function invite(user: User, number: string) {
  const {invitations, invited} = programmeOf(user);
  const invitation: SentInvitation = {
    name: nameInBook(user, number),
    statusText: 'Todavía no abre su cuenta',
    nextStep: 'SIGNUP',
    phoneNumber: number,
  };
  invitations.unshift(invitation);
  invited.set(toE164(number), invitation);
}

export const english = {
  'Revisa el número de tu contacto.': "Check your contact's number.",
  'Revisa la CLABE: son 18 dígitos.': 'Check the CLABE: it has 18 digits.',
  'Tu banco rechazó esa cuenta. Prueba con otra CLABE.':
    'Your bank refused that account. Try another CLABE.',
  'Ya retiraste esta recompensa.': 'You have withdrawn this reward already.',
  'Su solicitud no fue aprobada': 'Their application was declined',
  'Le falta su primera compra': 'Their first purchase is next',
  'Todavía no abre su cuenta': "They haven't opened an account yet",
  'Cuando tu próximo amigo haga su primera compra': 'When your next friend buys something',
  'en efectivo': 'in cash',
  'Cuando lleguen a cinco': 'When there are five of them',
  'más de crédito': 'more credit',
  'Tu recompensa en efectivo': 'Your cash reward',
  Retirar: 'Withdraw',
  trabajo: 'work',
  'Gana con cada amigo': 'Earn with every friend',
  '{} amigo': '{} friend',
  '{} amigos': '{} friends',
  'un mes sin intereses': 'a month without interest',
  'Invita a tus amigos y gana': 'Invite your friends and earn',
  'Por cada amigo que haga su primera compra te damos {} en efectivo.':
    'For every friend who buys something we give you {} in cash.',
  'Has ganado': 'You have earned',
  'Tus contactos': 'Your contacts',
  'Tus próximas recompensas': 'Your next rewards',
  'Amigos que invitaste': 'Friends you invited',
  'Ver todo': 'See all',
  'Invita y gana {}': 'Invite and earn {}',
  'Por cada amigo que haga su primera compra.': 'For every friend who buys something.',
  Invitar: 'Invite',
  'Hola, uso Tavu para comprar a quincenas. Abre tu cuenta con mi invitación: {}':
    'Hi, I use Tavu to buy now and pay in instalments. Open your account with my invitation: {}',
  'Tu dinero va en camino': 'Your money is on its way',
  'Detalles del retiro': 'Withdrawal details',
  'Monto enviado': 'Amount sent',
  Fecha: 'Date',
  Listo: 'Done',
  'Tu enlace para invitar': 'Your link to invite',
  'Compartir enlace': 'Share link',
  'Ver código QR': 'See QR code',
  'Escanéalo para abrir tu cuenta': 'Scan it to open your account',
  'Gana {} por cada amigo': 'Earn {} for every friend',
  'Te los damos cuando haga su primera compra. Puedes retirarlos a tu banco.':
    'You get it when they buy something, and can withdraw it to your bank.',
  'Invita a tus amigos y avanza': 'Invite your friends and move up',
  'Cada amigo que abra su cuenta con tu invitación te acerca a tu crédito.':
    'Every friend who opens an account with your invitation brings you closer to your credit.',
  'Invitar amigos': 'Invite friends',
  'Encuentra a quién invitar': 'Find whom to invite',
  'Con tu permiso vemos tus contactos para que elijas. A nadie se le escribe sin que tú lo pidas.':
    'With your permission we look at your contacts so that you can choose. Nobody is written to unless you ask for it.',
  'Elige a quién invitar': 'Choose whom to invite',
  'Tus invitados cuentan en cuanto abren su cuenta.':
    'Those you invite count as soon as they open an account.',
  'Invita a tres amigos': 'Invite three friends',
  'y pasas al frente de la lista': 'and move to the front of the list',
};

const waitListProgramme: WaitListReferralProgramInfo = {
  welcomeScreenContainer: {
    header: 'Estás en la lista de espera',
    title: 'Invita a tus amigos y avanza',
    subtitle: 'Cada amigo que abra su cuenta con tu invitación te acerca a tu crédito.',
    ctaLabel: 'Invitar amigos',
  },
  contactAccessScreenContainer: {
    title: 'Encuentra a quién invitar',
    subtitle:
      'Con tu permiso vemos tus contactos para que elijas. A nadie se le escribe sin que tú lo pidas.',
  },
  contactsScreenContainer: {
    title: 'Elige a quién invitar',
    subtitle: 'Tus invitados cuentan en cuanto abren su cuenta.',
    progressTitle: 'Invita a tres amigos',
    progressSubtitle: 'y pasas al frente de la lista',
  },
};

export const operations = [
  get('sandbox/address-book', ({user}) => addressBookOf(user)),

  post('referrals/contacts/v2', ({user, body}) =>
    (body.contacts as DeviceContact[]).map(contact => processContact(user, contact)),
  ),

  post('referrals', ({user, body}): ReferralInvitation => {
    const number = numberIn(body);
    if (!invitationTo(user, number)) {
      invite(user, number);
    }
    return {
      shouldTriggerWhatsappMessage: !GETS_TEXT_MESSAGE.test(toE164(number)),
      message: `Hola, uso Tavu para comprar a quincenas. Abre tu cuenta con mi invitación: ${linkOf(user)}`,
    };
  }),

  post('referrals/remind', ({user, body}) => {
    const invitation = invitationTo(user, numberIn(body));
    if (invitation) {
      // Without a phone number, the app offers no second reminder.
      invitation.phoneNumber = '';
    }
  }),

  get('user/referrals/info', ({user}) => describeProgramme(user)),
  get('user/referrals/info/v2', ({user}) => describeProgrammeV2(user)),
  get('v2/app/waitlist-referrals-info', () => waitListProgramme),

  get(
    'referrals/get-referral-link-info',
    ({user}): ReferralLinkInfo => ({
      link: linkOf(user),
      referralsInfo: {
        cardTitle: 'Tu enlace para invitar',
        cardCtaLabel: 'Compartir enlace',
        cardSeeQrLabel: 'Ver código QR',
        qrTitle: 'Escanéalo para abrir tu cuenta',
        rewardsTitle: 'Gana $200.00 por cada amigo',
        rewardsSubtitle:
          'Te los damos cuando haga su primera compra. Puedes retirarlos a tu banco.',
      },
    }),
  ),

  // This request needs no token, because users open a friend's link before they have an account.
  post('referrals/create-referral-link-submission', () => {}, 'NONE'),
  put('referrals/maybe-update-referral-link-submission', () => {}, ['API', 'SIGNUP']),

  post('referrals/cash-reward', ({user, body}): RewardSucceededInfo => {
    const {clabe} = body;
    if (!isClabe(clabe)) {
      throw new Refusal(400, {message: 'Revisa la CLABE: son 18 dígitos.'});
    }
    if (CLOSED_ACCOUNT.test(clabe as string)) {
      throw new Refusal(400, {message: 'Tu banco rechazó esa cuenta. Prueba con otra CLABE.'});
    }
    const programme = programmeOf(user);
    const {reward} = programme;
    if (!reward || reward.uuid !== body.rewardUuid) {
      throw new Refusal(400, {message: 'Ya retiraste esta recompensa.'});
    }
    programme.reward = undefined;
    programme.withdrawals.push({clabe: clabe as string, cents: reward.cents});
    return {
      detailsHeader: 'Tu dinero va en camino',
      detailsTitle: 'Detalles del retiro',
      disbursedAmountLabel: 'Monto enviado',
      disbursedAmount: formatMoney(reward.cents),
      dateLabel: 'Fecha',
      date: formatDate(new Date()),
      clabeLabel: 'CLABE',
      clabe: clabe as string,
      ctaDoneLabel: 'Listo',
    };
  }),
];
