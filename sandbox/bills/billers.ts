import type {BillerInputType} from '../../src/api/types/home';
import {priceOfOffer, type Service, serviceCategories} from '../home/billers';
import {Refusal, refuse} from '../operation';

/** The amounts that a biller accepts. "price" is the fixed price of a product. */
type AcceptedAmounts = 'whole bill' | 'part of bill' | 'any amount' | 'round amounts' | 'price';

/** The accepted amounts by category. All other categories accept any amount. */
const ACCEPTED_AMOUNTS: Record<string, AcceptedAmounts> = {
  Luz: 'whole bill',
  Agua: 'whole bill',
  Internet: 'whole bill',
  Gobierno: 'whole bill',
  Gas: 'part of bill',
  Casetas: 'round amounts',
  Recargas: 'price',
  Regalos: 'price',
};

export interface Biller {
  product: Service;
  category: string;
  charge: AcceptedAmounts;
}

/** Whether the uuid belongs to the biller or to one of its products. */
const isBillerOrProduct = ({product}: Biller, uuid: string) =>
  product.uuid === uuid || product.children?.some(child => child.uuid === uuid);

export const billers: Biller[] = serviceCategories.flatMap(({name, products}) =>
  products.map(product => ({
    product,
    category: name,
    charge: ACCEPTED_AMOUNTS[name] ?? 'any amount',
  })),
);

export const findBiller = (productUuid: string): Biller =>
  billers.find(biller => isBillerOrProduct(biller, productUuid)) ??
  refuse(404, {message: 'Ese servicio ya no está.'});

/** The price of one of the biller's products, in cents. */
export function priceOf({product}: Biller, uuid: string): number {
  const child = product.children?.find(candidate => candidate.uuid === uuid);
  return priceOfOffer(child ?? refuse(400, {message: 'Elige un monto.'})) * 100;
}

/** Removes spaces and punctuation from an account number, so that it can be compared. */
export const stripPunctuation = (accountId: string): string => accountId.replace(/[^a-z\d]/gi, '');

/** Rejects an account number that is too short, too long or unknown to the biller. */
export function assertNumber({product}: Biller, accountId: string, inputType: BillerInputType) {
  const input = product.supportedInputs?.find(({type}) => type === inputType);
  const [required = '', optional = ''] = (input?.mask ?? '').split('?').map(stripPunctuation);
  const {length} = stripPunctuation(accountId);
  if (length < required.length || length > required.length + optional.length) {
    throw new Refusal(400, {message: 'A ese número le faltan o le sobran dígitos. Revísalo.'});
  }
  if (stripPunctuation(accountId).endsWith('999')) {
    throw new Refusal(400, {message: 'No encontramos ese número. Revísalo en tu recibo.'});
  }
}
