import type {ServerAction} from '#/api/types/serverAction';
import type {
  DatedTransactions,
  UseEverywhereTransaction,
  UseEverywhereTransactionType,
} from '#/api/types/useEverywhere';

export interface DatedListItem {
  key: string;
  title: string;
  /** A text in small type next to the title. */
  titleAppend?: string | null;
  subtitle?: string;
  onDisplayPress?: ServerAction | null;
  cta?: ServerAction | null;
  /** True if the button is shown without an outline. */
  invertCtaColors: boolean;
  /** True if the whole row is the button, and shows an arrow. */
  showIcon: boolean;
  isVoided: boolean;
  type: UseEverywhereTransactionType;
}

export interface DatedListSection {
  /** A heading above this day, which also applies to the days below it. */
  title?: string;
  date: string;
  items: DatedListItem[];
}

const convertTransaction = ({
  amount,
  description,
  time,
  ...item
}: UseEverywhereTransaction): DatedListItem => ({
  ...item,
  title: description,
  titleAppend: time,
  subtitle: amount.displayValue,
  invertCtaColors: item.cta?.type === 'GO_TO_LOAN_DETAILS',
  showIcon: item.cta?.type === 'GO_TO_USE_EVERYWHERE_TXN',
});

/** Converts the card's purchases and payments into the sections of a `DatedTransactionsList`. */
export const toFlatListDatedListItem = (groups: DatedTransactions[]): DatedListSection[] =>
  groups.map(({date, transactions}) => ({date, items: transactions.map(convertTransaction)}));
