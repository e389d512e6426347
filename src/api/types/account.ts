import type {DisplayValue, LabelledText, LabelValuePair} from '#/api/types/money';
import type {AppTheme} from '#/theme/theme';

export interface CreditBreakdown {
  title: string;
  subtitle: string;
  summary: {
    limit: DisplayValue;
    utilization: DisplayValue;
    available: DisplayValue;
    /** The used share of the limit, from 0 to 1. */
    usagePercentage: number;
  };
}

export interface CreditContainer {
  creditAvailable: LabelValuePair;
  creditUsed: LabelValuePair;
  totalCredit: LabelValuePair;
  /** The used share of the credit limit, from 0 to 1. */
  usagePercentage: number;
  breakdown: {total: CreditBreakdown; directLoan: CreditBreakdown};
}

/** A task that raises the user's credit limit. */
export interface CreditIncreaseContainer {
  title: string;
  /** How much of the task is done, from 0 to 1. */
  progress: number;
  progressDetails: {over: number; under: number};
  ctaProperties: {
    /** The `type` of the `ServerAction` that the button runs. */
    actionType: string;
    label: string;
    disabled: boolean;
    invertedColorScheme: boolean;
  };
}

export type StepStatus = 'INITIALIZED' | 'PENDING' | 'ACHIEVED' | 'BROKEN' | 'DEFERRED';

export interface StreakStep {
  status: StepStatus;
  /** If present, the step is shown with a reward. */
  reward?: unknown;
  dateString: string;
}

/** The number of payments in a row that the user has made on time, and the reward for them. */
export interface StreakDetails {
  currentStreak: {label: string; value: number};
  milestoneStreak: {label: string; value: number};
  reward: {value?: DisplayValue | null};
  calendar?: {totalStreak: number; steps: StreakStep[]} | null;
}

export interface AccountDetails {
  userDisplayName: string;
  memberSince: string;
  creditContainer?: CreditContainer | null;
  creditIncreaseContainers: CreditIncreaseContainer[];
  appThemes?: AppTheme[] | null;
  streakDetails?: StreakDetails | null;
}

export type Condition = 'ON_TIME_QUINCENAS' | 'TOTAL_PRINCIPAL_REPAID';

type EntryConditionCheckpointStatus =
  'SUCCESS' | 'ON_TIME_QUINCENA_OVERDUE' | 'ON_TIME_QUINCENA_NOTHING_DUE';

export interface QuestCheckpoint {
  status: EntryConditionCheckpointStatus;
  date: LabelledText;
  value: LabelledText;
  /** Explains why the checkpoint was missed. */
  label?: string | null;
}

export interface QuestTask {
  conditionType: Condition;
  title: string;
  subtitle: string;
  containerTitle: string;
  completed: number | string;
  threshold: number | string;
  /** How much of the task is done, from 0 to 1. */
  progress: number;
  ctaLabel?: string | null;
  breakdown: {title: string; breakdown: QuestCheckpoint[]};
}

type VipBenefitType =
  | 'ZERO_APR'
  | 'EXCLUSIVE_STORES'
  | 'CUSTOMER_SUPPORT'
  | 'DELAYED_PAYMENT'
  | 'CUSTOMIZE_APP'
  | 'INCREASE_CREDIT'
  | 'CONCURRENT_DIRECT_LOANS'
  | 'PHYSICAL_CARD';

export interface StatusDetails {
  quest?: {
    title: string;
    subtitle: string;
    taskContainers: QuestTask[];
    benefitsContainer?: {
      containerTitle: string;
      title: string;
      subtitle: string;
      benefits: LabelledText[];
    } | null;
  } | null;
  vip?: {
    title: string;
    ctaLabel: string;
    benefits: {type: VipBenefitType; description: string}[];
    maintenanceConditionsContainer?: {
      title: string;
      subtitle: string;
      conditions: {title: string; description: string}[];
    } | null;
  } | null;
}

export interface CreditProjection {
  sectionTitle: string;
  title: string;
  subtitle: string;
  legend?: string | null;
  graphValues: {label: string; value: number}[];
}

export interface CreditPotentialDetails {
  growth: CreditProjection;
  potential?: CreditProjection | null;
}

export interface AppThemeResponse {
  theme: AppTheme;
}
