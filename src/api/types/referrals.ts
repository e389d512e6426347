import type {ServerAction} from '#/api/types/serverAction';
import type {PhoneNumber} from '#/api/types/session';

export interface ReferralInvitation {
  /** Whether the app opens WhatsApp, so that the user can send the message. */
  shouldTriggerWhatsappMessage: boolean;
  message: string;
}

/** One phone number from the address book with its owner's details, as the phone returns them. */
export interface DeviceContact {
  emailAddresses: object[];
  phoneNumber: {number?: string; label?: string};
  givenName: string;
  familyName: string;
}

/** A contact of the address book, as the back end returns it. */
export interface ReferralContactRecord {
  phoneNumber: string;
  title: string;
  label: string;
  phoneNumberLabel: string;
  canSendReminder: boolean;
  isEligible: boolean;
  wasReferred: boolean;
}

export interface CashRewardRequest {
  rewardUuid: string;
  clabe: string;
}

/** The receipt of a reward that was paid out. */
export interface RewardSucceededInfo {
  detailsHeader: string;
  detailsTitle: string;
  disbursedAmountLabel: string;
  disbursedAmount: string;
  dateLabel: string;
  date: string;
  clabeLabel: string;
  clabe: string;
  ctaDoneLabel: string;
}

export interface RewardCard {
  cardTitle: string;
  amount: string;
  description: string;
  secondaryAmount?: string | null;
  secondaryDescription?: string | null;
}

/** How far the invited user has come. */
export type ReferredNextStep = 'SIGNUP' | 'VERIFICATION' | 'TXN' | 'REJECTED' | 'COMPLETED';

export interface SentInvitation {
  name: string;
  statusText: string;
  nextStep: ReferredNextStep;
  /** The invited user's phone number. Missing or empty if no reminder can be sent. */
  phoneNumber?: string | null;
  /** The date of the referral, such as "31/12/2024". */
  referredOn?: string | null;
}

export interface CashRewardInfo {
  /** The uuid of the reward that the user can withdraw. Missing or empty if there is none. */
  rewardUuid?: string | null;
  /** The amount that the user can withdraw, in pesos. */
  amount?: number | null;
  cardTitle: string;
  ctaLabel: string;
  totalCashWon: string;
  totalCashRetired: string;
  suggestedClabes: string[];
}

export interface StackedReward {
  card?: RewardCard | null;
  futureListItem: {
    consumed: boolean;
    conditionStr: string;
    rewards: {first?: number | null; second: string}[];
  };
}

export interface RewardsStackingInfo {
  header: string;
  rewards: StackedReward[];
  cashRewardInfo?: CashRewardInfo | null;
  sentInvitations: SentInvitation[];
}

export interface ReferralsProgramInfo {
  referralsScreenDetails: {
    title: string;
    description: string;
    rewardsContainer: {
      rewardsEarnedDescription: string;
      rewardsEarned: string;
      rewardsEarnedV2?: string | null;
    };
  };
  rewardsStackingInfo: RewardsStackingInfo;
}

export interface ReferralsV2ProgramInfo {
  referralsScreenDetails: {
    title: string;
    desc: string;
    referralContactsTitle?: string | null;
    rewardsContainer?: {
      containerHeader: string;
      seeMoreCta?: ServerAction | null;
      nextRewards: RewardCard[];
    } | null;
    sentInvitationsContainer?: {
      containerHeader: string;
      seeMoreCta?: ServerAction | null;
      sentInvitations: SentInvitation[];
    } | null;
  };
  rewardsStackingInfo?: RewardsStackingInfo | null;
  accountEntryPoint?: {
    title: string;
    subtitle: string;
    giftImageUrl: string;
    cta: ServerAction;
  } | null;
}

export interface WaitListReferralProgramInfo {
  welcomeScreenContainer: {header: string; title: string; subtitle: string; ctaLabel: string};
  contactAccessScreenContainer: {title: string; subtitle: string};
  contactsScreenContainer: {
    title: string;
    subtitle: string;
    progressTitle: string;
    progressSubtitle: string;
  };
}

export interface ReferralLinkInfo {
  /** Empty if the user has no referral link. */
  link: string;
  referralsInfo: {
    cardTitle: string;
    cardCtaLabel: string;
    cardSeeQrLabel: string;
    qrTitle: string;
    rewardsTitle: string;
    rewardsSubtitle: string;
  };
}

/** A user who signs up through another user's link. */
export interface ReferralLinkUpdate {
  name: string;
  phoneNumber: PhoneNumber;
}
