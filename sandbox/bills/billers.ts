import type {BillerInputType} from '../../src/api/types/home';
import {priceOfOffer, type Service, serviceCategories} from '../home/billers';
import {Refusal, refuse} from '../operation';

/** How much is paid to a biller: what it says, a part of that, or what the person decides. */
type Charge = 'whole bill' | 'part of bill' | 'any amount' | 'round amounts' | 'price';

/** By category. The others take any amount. */
const CHARGES: Record<string, Charge> = {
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
  charge: Charge;
}

/** The uuid may be that of the biller or of one of its products. */
const has = ({product}: Biller, uuid: string) =>
  product.uuid === uuid || product.children?.some(child => child.uuid === uuid);

export const billers: Biller[] = serviceCategories.flatMap(({name, products}) =>
  products.map(product => ({product, category: name, charge: CHARGES[name] ?? 'any amount'})),
);

export const findBiller = (productUuid: string): Biller =>
  billers.find(biller => has(biller, productUuid)) ??
  refuse(404, {message: 'Ese servicio ya no está.'});

/** What a thing that is sold costs, in cents. */
export function priceOf({product}: Biller, uuid: string): number {
  const child = product.children?.find(candidate => candidate.uuid === uuid);
  return priceOfOffer(child ?? refuse(400, {message: 'Elige un monto.'})) * 100;
}

/** An account number without spaces and punctuation, for comparing. */
export const stripPunctuation = (accountId: string): string => accountId.replace(/[^a-z\d]/gi, '');

/** Refuses a number that the biller can't have given to anybody. */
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
