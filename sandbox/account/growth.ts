/*
 * Builds the cards that show a user what to do for a higher credit limit. `describeGrowth` counts
 * loans by the fields they carry, and `describeTask` turns each count into progress and a button.
 * Finished cards then move behind the open ones; the sort is stable, so cards within each group
 * keep the order of the array.
 */
import type {CreditIncreaseContainer} from '../../src/api/types/account';
import type {Account} from '../ledger/account';

interface Task {
  title: string;
  done: number;
  wanted: number;
  label: string;
  actionType: string;
  isSecondary?: boolean;
}

export const describeGrowth = ({loans, protectionCardUuid}: Account): CreditIncreaseContainer[] =>
  [
    {
      title: 'Compra en la tienda',
      done: loans.filter(({marketplaceCartId}) => marketplaceCartId).length,
      wanted: 2,
      label: 'Ver tienda',
      actionType: 'GO_TO_MARKETPLACE',
    },
    {
      title: 'Protege tus pagos',
      done: protectionCardUuid ? 1 : 0,
      wanted: 1,
      label: 'Activar',
      actionType: 'GO_TO_LATE_FEE_PROTECTION',
      isSecondary: true,
    },
    {
      title: 'Retira en efectivo',
      done: loans.filter(({recipientKey}) => recipientKey).length,
      wanted: 1,
      label: 'Ir a Inicio',
      actionType: 'HOME',
      isSecondary: true,
    },
  ]
    .map(describeTask)
    .sort((a, b) => Number(a.ctaProperties.disabled) - Number(b.ctaProperties.disabled));

function describeTask(task: Task): CreditIncreaseContainer {
  // Caps the count so that extra purchases can't push progress past 1: 5 purchases of 2 wanted
  // give 2 / 2 = 1, while a single one gives 0.5. `wanted` must be above zero, because it is the
  // divisor.
  const over = Math.min(task.done, task.wanted);
  const isDone = over === task.wanted;
  return {
    title: task.title,
    progress: over / task.wanted,
    progressDetails: {over, under: task.wanted},
    ctaProperties: {
      actionType: task.actionType,
      label: isDone ? 'Listo' : task.label,
      disabled: isDone,
      invertedColorScheme: Boolean(task.isSecondary),
    },
  };
}
