import type {CreditBreakdown, CreditContainer} from '../../src/api/types/account';
import {type Account, availableCash, availableCredit, cashLimit} from '../ledger/account';
import {toDisplayValue} from '../ledger/money';

const calculateShare = (part: number, whole: number): number => (whole > 0 ? part / whole : 0);

const summarise = (limit: number, available: number): CreditBreakdown['summary'] => ({
  limit: toDisplayValue(limit),
  utilization: toDisplayValue(limit - available),
  available: toDisplayValue(available),
  usagePercentage: calculateShare(limit - available, limit),
});

export function describeCredit(account: Account): CreditContainer {
  const {limit} = account;
  const total = summarise(limit, availableCredit(account));
  return {
    creditAvailable: {label: 'Crédito disponible', value: total.available},
    creditUsed: {label: 'Monto utilizado', value: total.utilization},
    totalCredit: {label: 'Límite de crédito', value: total.limit},
    usagePercentage: total.usagePercentage,
    breakdown: {
      total: {
        title: 'Todo tu crédito',
        subtitle: 'Para comprar en tiendas, en línea y con tu tarjeta.',
        summary: total,
      },
      directLoan: {
        title: 'En efectivo',
        subtitle: 'La parte de tu crédito que puedes recibir en tu cuenta bancaria.',
        summary: summarise(cashLimit(account), availableCash(account)),
      },
    },
  };
}
