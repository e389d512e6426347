import {nameOf, type User} from '../users';
import {type Loan, totalOf} from './account';
import {formatDate} from './calendar';
import {formatMoney} from './money';

/** Returns the paragraphs of a loan's contract. An empty one adds a blank line. */
export function writeContract(user: User, loan: Loan): string[] {
  const {amount, fee, tax, instalments, madeAt, reference, title} = loan;
  return [
    'CONTRATO DE CRÉDITO SIMPLE',
    '',
    `Contrato ${reference}, del ${formatDate(madeAt)} de ${madeAt.getFullYear()}`,
    `Cliente: ${nameOf(user)}`,
    `Compra: ${title}`,
    '',
    '1. Tavu presta al cliente el monto de su compra, y el cliente lo devuelve en los pagos y en las fechas de este contrato.',
    '',
    `Monto: ${formatMoney(amount)}`,
    `Comisión: ${formatMoney(fee)}`,
    `IVA de la comisión: ${formatMoney(tax)}`,
    `Total a pagar: ${formatMoney(totalOf(loan))}`,
    '',
    '2. Pagos:',
    ...instalments.map(
      ({dueAt, cents}) => `${formatDate(dueAt)} de ${dueAt.getFullYear()}: ${formatMoney(cents)}`,
    ),
    '',
    '3. El cliente puede pagar antes de tiempo, todo o una parte, sin costo.',
    '',
    '4. Un pago que llega tarde tiene el cargo por atraso que la app muestra en los detalles de la compra.',
    '',
    'Este documento es de prueba: lo hizo el servidor local y no obliga a nadie.',
  ];
}

const contracts = new Map<string, string[]>();

/**
 * Stores a document and returns its URL. Reading it requires no token, because only its owner knows the URL.
 * The app identifies the document by the part of the URL after ".com/".
 */
export function storeDocument(uuid: string, paragraphs: string[]): string {
  contracts.set(uuid, paragraphs);
  return `/api/contracts/tavu.com/${uuid}`;
}

export const storeContract = (user: User, loan: Loan): string =>
  storeDocument(loan.uuid, writeContract(user, loan));

export const findContract = (loanUuid: string): string[] | undefined => contracts.get(loanUuid);
