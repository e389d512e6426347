import {randomUUID} from 'node:crypto';
import type {
  CashRewardInfo,
  ReferralsProgramInfo,
  ReferralsV2ProgramInfo,
  RewardCard,
  RewardsStackingInfo,
  SentInvitation,
} from '../../src/api/types/referrals';
import {logo} from '../home/pictures';
import {dayAfter, today} from '../ledger/calendar';
import {ownClabeOf} from '../ledger/clabe';
import {formatMoney} from '../ledger/money';
import {perUser, type User} from '../users';

/** The reward for each invited friend, in cents. */
const REWARD = 200_00;

interface Programme {
  invitations: SentInvitation[];
  /** The invitations by phone number, in E.164 form. */
  invited: Map<string, SentInvitation>;
  /** The reward that the user can withdraw. */
  reward?: {uuid: string; cents: number};
  /** The sum of all rewards so far, in cents. */
  earned: number;
  withdrawals: {clabe: string; cents: number}[];
}

const makeInvitation = (
  name: string,
  nextStep: SentInvitation['nextStep'],
  statusText: string,
  others: Partial<SentInvitation> = {},
): SentInvitation => ({name, nextStep, statusText, ...others});

/** Formats the date of some days ago, such as "05/11/2026". */
const formatDaysAgo = (days: number): string =>
  dayAfter(today(), -days).toLocaleDateString('es-MX', {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  });

const makePastInvitations = (): SentInvitation[] => [
  makeInvitation('Lucía Armenta', 'REJECTED', 'Su solicitud no fue aprobada'),
  makeInvitation('Rodrigo Peña', 'TXN', 'Le falta su primera compra', {phoneNumber: '5598761234'}),
  makeInvitation('Paola Rincón', 'SIGNUP', 'Todavía no abre su cuenta', {
    phoneNumber: '5598764321',
  }),
  makeInvitation('Emilio Castañeda', 'COMPLETED', '', {referredOn: formatDaysAgo(55)}),
  makeInvitation('Julieta Robledo', 'COMPLETED', '', {referredOn: formatDaysAgo(32)}),
];

/** Converts a number from an address book, with or without the country code, to E.164. */
export const toE164 = (number: string): string => `+52${number.replace(/\D/g, '').slice(-10)}`;

const numbersOf = (invitations: SentInvitation[]) =>
  new Map(invitations.map(sent => [toE164(sent.phoneNumber ?? ''), sent]));

/** The user's invitations and rewards. New users have none yet. */
export const programmeOf = perUser<Programme>(({isNew}) => {
  const invitations = isNew ? [] : makePastInvitations();
  // The rewards for two friends, which can be withdrawn together.
  const earned = isNew ? 0 : 2 * REWARD;
  return {
    invitations,
    invited: numbersOf(invitations),
    reward: earned ? {uuid: randomUUID(), cents: earned} : undefined,
    earned,
    withdrawals: [],
  };
});

const makeRewardCard = (cardTitle: string, cents: number, description: string): RewardCard => ({
  cardTitle,
  amount: formatMoney(cents),
  description,
});

const nextRewards = [
  makeRewardCard('Cuando tu próximo amigo haga su primera compra', REWARD, 'en efectivo'),
  {
    ...makeRewardCard('Cuando lleguen a cinco', 500_00, 'en efectivo'),
    secondaryAmount: formatMoney(1000_00),
    secondaryDescription: 'más de crédito',
  },
];

function cashRewardOf(user: User): CashRewardInfo {
  const {reward, earned, withdrawals} = programmeOf(user);
  const withdrawn = withdrawals.reduce((sum, {cents}) => sum + cents, 0);
  return {
    rewardUuid: reward?.uuid,
    amount: (reward?.cents ?? 0) / 100,
    cardTitle: 'Tu recompensa en efectivo',
    ctaLabel: 'Retirar',
    totalCashWon: formatMoney(earned),
    totalCashRetired: formatMoney(withdrawn),
    suggestedClabes: user.isNew ? [] : [ownClabeOf(user)],
  };
}

function stackingOf(user: User): RewardsStackingInfo {
  const {invitations} = programmeOf(user);
  const friends = invitations.filter(({nextStep}) => nextStep === 'COMPLETED').length;
  const tier = (count: number, rewards: {first?: number; second: string}[]) => ({
    card: nextRewards[0],
    futureListItem: {
      consumed: friends >= count,
      conditionStr: count === 1 ? '1 amigo' : `${count} amigos`,
      rewards,
    },
  });
  return {
    header: 'Gana con cada amigo',
    rewards: [
      tier(1, [{first: 200, second: 'en efectivo'}]),
      tier(2, [{first: 200, second: 'en efectivo'}]),
      tier(5, [
        {first: 500, second: 'en efectivo'},
        {first: 1000, second: 'más de crédito'},
      ]),
      tier(10, [{first: 1000, second: 'en efectivo'}, {second: 'un mes sin intereses'}]),
    ],
    cashRewardInfo: cashRewardOf(user),
    sentInvitations: invitations,
  };
}

export function describeProgramme(user: User): ReferralsProgramInfo {
  return {
    referralsScreenDetails: {
      title: 'Invita a tus amigos y gana',
      description: 'Por cada amigo que haga su primera compra te damos $200.00 en efectivo.',
      rewardsContainer: {
        rewardsEarnedDescription: 'Has ganado',
        rewardsEarned: formatMoney(programmeOf(user).earned),
      },
    },
    rewardsStackingInfo: stackingOf(user),
  };
}

export function describeProgrammeV2(user: User): ReferralsV2ProgramInfo {
  const {invitations} = programmeOf(user);
  return {
    referralsScreenDetails: {
      title: 'Invita a tus amigos y gana',
      desc: 'Por cada amigo que haga su primera compra te damos $200.00 en efectivo.',
      referralContactsTitle: 'Tus contactos',
      rewardsContainer: {
        containerHeader: 'Tus próximas recompensas',
        seeMoreCta: {type: 'GO_TO_REFERRALS_REWARDS_SCREEN', label: 'Ver todo'},
        nextRewards,
      },
      sentInvitationsContainer: {
        containerHeader: 'Amigos que invitaste',
        seeMoreCta: {type: 'GO_TO_REFERRALS_SENT_INVITATIONS', label: 'Ver todo'},
        sentInvitations: invitations,
      },
    },
    rewardsStackingInfo: stackingOf(user),
    accountEntryPoint: {
      title: 'Invita y gana $200.00',
      subtitle: 'Por cada amigo que haga su primera compra.',
      giftImageUrl: logo('regalo', 'sol').imageUrl,
      cta: {type: 'GO_TO_REFERRALS', label: 'Invitar'},
    },
  };
}
