import type {ServerAction} from '#/api/types/serverAction';
import type {
  DatedTransactions,
  UseEverywhereTransaction,
  UseEverywhereTransactionType,
} from '#/api/types/useEverywhere';

export interface DatedListItem {
  key: string;
  title: string;
  /** Shown small next to the title. */
  titleAppend?: string | null;
  subtitle?: string;
  onDisplayPress?: ServerAction | null;
  cta?: ServerAction | null;
  /** Removes the outline of the button. */
  invertCtaColors: boolean;
  /** The whole row acts as the button, and has an arrow instead of it. */
  showIcon: boolean;
  isVoided: boolean;
  type: UseEverywhereTransactionType;
}

export interface DatedListSection {
  /** Stands above this day, for it and those that follow. */
  title?: string;
  date: string;
  items: DatedListItem[];
}

const toItem = ({amount, description, time, ...item}: UseEverywhereTransaction): DatedListItem => ({
  ...item,
  title: description,
  titleAppend: time,
  subtitle: amount.displayValue,
  invertCtaColors: item.cta?.type === 'GO_TO_LOAN_DETAILS',
  showIcon: item.cta?.type === 'GO_TO_USE_EVERYWHERE_TXN',
});

/** The card's purchases and payments, day by day, as their lists take them. */
export const toFlatListDatedListItem = (groups: DatedTransactions[]): DatedListSection[] =>
  groups.map(({date, transactions}) => ({date, items: transactions.map(toItem)}));
