import {randomUUID} from 'node:crypto';
import type {CommerceAddress, CommerceCart} from '../../src/api/types/commerce';
import {type Call, Refusal, refuse} from '../operation';
import {perUser, type User} from '../users';
import {discountOf, type MarketItem} from './catalogue';
import {findVariant, nameVariant} from './variants';

export interface Cart {
  id: string;
  item: MarketItem;
  /** The product's title in the user's language. */
  title: string;
  address?: CommerceAddress;
  /** The shipping cost in cents. Zero until the user has chosen how to ship the order. */
  shipping: number;
  loanUuid?: string;
  /** Whether an earlier attempt to order this cart was declined. */
  wasDeclined?: boolean;
  /** The order number, once the cart has been ordered. */
  displayId?: number;
}

const cartsOf = perUser(() => new Map<string, Cart>());

export function makeCart({user, translate}: Call, variantId: unknown): Cart {
  const found = findVariant(variantId);
  if (!found || found.variant.isSoldOut) {
    throw new Refusal(404, {type: 'not_found', message: `Variant ${variantId} is gone`});
  }
  const {item, variant} = found;
  const title = nameVariant(item, variant, translate);
  const cart = {id: `cart_${randomUUID()}`, item, title, shipping: 0};
  cartsOf(user).set(cart.id, cart);
  return cart;
}

export const findCart = (user: User, id = ''): Cart | undefined => cartsOf(user).get(id);

export const cartOf = (user: User, id?: string): Cart =>
  findCart(user, id) ?? refuse(404, {type: 'not_found', message: `There is no cart ${id}`});

const SHIPPING = 99_00;
const FREE_SHIPPING_FROM = 999_00;

const DISTANT_POSTAL_CODE = '22010';
const DISTANT_SHIPPING = 249_00;

export function shippingFor({item, address}: Cart): number {
  const isFree =
    item.price * 100 >= FREE_SHIPPING_FROM ||
    item.discounts.some(({rule}) => rule.type === 'free_shipping');
  if (isFree) {
    return 0;
  }
  return address?.postal_code === DISTANT_POSTAL_CODE ? DISTANT_SHIPPING : SHIPPING;
}

export function describeCart({id, title, item, shipping}: Cart): CommerceCart {
  const subtotal = item.price * 100;
  const discount = discountOf(item);
  return {
    id,
    items: [{title, thumbnail: item.product.icon?.imageUrl}],
    subtotal,
    discount_total: discount,
    shipping_total: shipping,
    // Taxes are zero here, because the prices already include them.
    tax_total: 0,
    shipping_tax_total: 0,
    total: subtotal - discount + shipping,
  };
}
