import type {LoanConfirmation, LoanInfo, PaymentOption} from '../../src/api/types/loanOffer';
import type {AppProductIcon} from '../../src/api/types/loans';
import type {PaymentCard} from '../../src/api/types/payments';
import type {User} from '../users';
import {type Account, type Card, type Loan, totalOf} from './account';
import {formatDate} from './calendar';
import {storeContract} from './contract';
import {formatMoney} from './money';
import {type Plan, type Terms, termsOf} from './plans';

export const describeCard = ({uuid, brand, lastFourDigits}: Card): PaymentCard => ({
  uuid,
  brand,
  lastFourDigits,
});

export const productIconOf = ({icon}: Loan): AppProductIcon | null =>
  icon ? {iconUrl: icon.imageUrl, iconHex: icon.backgroundColorHex ?? '#FFFFFF'} : null;

export function titleOf({instalments}: Terms): string {
  const share = formatMoney(instalments[0]?.cents ?? 0);
  return instalments.length === 1
    ? `1 pago de ${share}`
    : `${instalments.length} pagos de ${share}`;
}

function describeRhythm({card, payments}: Plan, {instalments}: Terms): string {
  if (card) {
    return card === 'pays first' ? 'el primero hoy con tu tarjeta' : 'se cobran solos a tu tarjeta';
  }
  const [first] = instalments;
  return payments === 1 && first ? `el ${formatDate(first.dueAt)}` : 'un pago cada quincena';
}

const describeTab = ({payments}: Plan): string =>
  payments === 1 ? '1 pago' : `${payments} quincenas`;

export function describePlan(amount: number, plan: Plan): Omit<PaymentOption, 'uuid'> {
  const terms = termsOf(amount, plan, new Date());
  return {
    title: titleOf(terms),
    subtitle: `Total ${formatMoney(totalOf(terms))}, ${describeRhythm(plan, terms)}`,
    tabInstallmentLabel: describeTab(plan),
    badgesV2: plan.fee === 0 ? [{type: 'PROMO_ZERO_APR', text: 'Sin comisión'}] : null,
    installments: plan.payments,
    isUpfrontPaymentRequired: plan.card === 'pays first',
    isAutopayRequired: plan.card === 'pays all',
  };
}

/** Describes a loan that the user hasn't confirmed yet. */
export function describeDraft(user: User, loan: Loan): LoanInfo {
  const {amount, fee, tax, instalments, plan} = loan;
  const paidNow = plan.card === 'pays first' ? (instalments[0]?.cents ?? 0) : 0;
  return {
    loanUuid: loan.uuid,
    breakdownLabel: titleOf(loan),
    breakdown: [
      {label: 'Pagas hoy', value: formatMoney(paidNow)},
      {label: 'Monto', value: formatMoney(amount)},
      {label: 'Comisión', value: formatMoney(fee)},
      {label: 'IVA', value: formatMoney(tax)},
      {label: 'Total', value: formatMoney(totalOf(loan))},
    ],
    scheduleLabel: 'Tus pagos',
    schedule: instalments.map(({dueAt, cents}, index) => ({
      labelTitle: `Pago ${index + 1}`,
      label: formatDate(dueAt),
      value: formatMoney(cents),
    })),
    notes: ['Puedes pagar antes sin costo.', 'Al confirmar aceptas el contrato.'],
    viewContractAction: {label: 'Ver contrato', payload: storeContract(user, loan)},
  };
}

/** Describes a loan that the user has just confirmed. */
export const describeConfirmation = (
  {loans}: Account,
  {amount, instalments, reference}: Loan,
): LoanConfirmation => ({
  isFirstLoan: loans.length === 1,
  confirmationMessage: '¡Listo!',
  confirmationReference: {reference},
  amount: formatMoney(amount),
  installments: instalments.length,
  firstDueDate: instalments[0] ? formatDate(instalments[0].dueAt) : '',
});
