import {randomUUID} from 'node:crypto';
import type {CommerceAddress, CommerceOrder} from '../../src/api/types/commerce';
import type {Loan} from '../ledger/account';
import {accountOf, confirmLoan} from '../ledger/ledger';
import {type Cart, cartOf, describeCart, findCart, makeCart, shippingFor} from '../market/carts';
import {collectionsIn, marketItems, productCategories} from '../market/catalogue';
import {type Call, get, post, Refusal, refuse} from '../operation';
import {perUser, type User, userWithToken} from '../users';

// The marketplace's own back end. All amounts are in cents.

const DELIVERY_CODE = '4821';

const describeOrder = (
  user: User,
  {madeAt, marketplaceCartId, title, icon}: Loan,
): CommerceOrder => {
  const item =
    findCart(user, marketplaceCartId)?.item ??
    marketItems.find(({product}) => product.title === title);
  return {
    created_at: madeAt.toISOString(),
    items: [{title, thumbnail: icon?.imageUrl}],
    children: [
      {
        id: randomUUID(),
        status: 'pending',
        fulfillment_status: 'shipped',
        store: {
          name: item?.product.merchantName ?? undefined,
          metadata: {min_delivery_days: '7', max_delivery_days: '14'},
        },
        fulfillments: [
          {
            tracking_links: [{tracking_number: 'MX7720145518'}],
            metadata: {fulfilledBy: 'Mensajería Colibrí'},
            delivery_code: DELIVERY_CODE,
          },
        ],
      },
    ],
  };
};

const ordersOf = perUser(() => new Map<string, CommerceOrder>());

const cartIn = ({user, ids}: Call): Cart => cartOf(user, ids.cartId);

const showCart = (call: Call) => ({cart: describeCart(cartIn(call))});

const POSTAL_CODE_WITHOUT_DELIVERY = '97000';
const ITEM_DECLINED_ONCE = 'Balón Relámpago';

let lastDisplayId = 4170;

/**
 * Places the order and activates the loan that pays for it. A repeated request returns the existing order.
 */
function completeCart(call: Call) {
  const cart = cartIn(call);
  if (!cart.displayId) {
    if (!cart.loanUuid || !cart.address) {
      throw new Refusal(400, {type: 'invalid_data', message: 'The cart is not ready'});
    }
    if (cart.item.product.title === ITEM_DECLINED_ONCE && !cart.wasDeclined) {
      cart.wasDeclined = true;
      throw new Refusal(409, {type: 'not_allowed', message: 'The payment was declined'});
    }
    confirmLoan(call.user, cart.loanUuid);
    lastDisplayId++;
    cart.displayId = lastDisplayId;
  }
  return {type: 'order', data: {display_id: cart.displayId}};
}

export const operations = [
  /** Exchanges the user's access token for a marketplace token. In the sandbox, both are the same. */
  post(
    'commerce/store/auth/tavu/token',
    ({body}) => {
      userWithToken(`Bearer ${body.auth_token}`, ['API']);
      return {access_token: body.auth_token};
    },
    'NONE',
  ),

  get('commerce/store/product-categories', () => ({product_categories: productCategories})),
  get('commerce/store/collections', ({query, translate}) => ({
    collections: collectionsIn(translate).slice(0, Number(query.limit) || undefined),
  })),

  post('commerce/store/carts', call => {
    const [line] = call.body.items as {variant_id: string}[];
    return {cart: describeCart(makeCart(call, line?.variant_id))};
  }),
  get('commerce/store/carts/:cartId', showCart),
  post('commerce/store/carts/:cartId', call => {
    cartIn(call).address = call.body.shipping_address as CommerceAddress;
    return showCart(call);
  }),
  get('commerce/store/shipping-options/:cartId', call => {
    const cart = cartIn(call);
    const option = {id: 'so_estandar', name: 'Entrega estándar', amount: shippingFor(cart)};
    return {
      shipping_options: cart.address?.postal_code === POSTAL_CODE_WITHOUT_DELIVERY ? [] : [option],
    };
  }),
  post('commerce/store/carts/:cartId/shipping-methods', call => {
    const cart = cartIn(call);
    cart.shipping = shippingFor(cart);
    return showCart(call);
  }),
  post('commerce/store/carts/:cartId/payment-sessions', showCart),
  post('commerce/store/carts/:cartId/payment-session', showCart),
  post('commerce/store/carts/:cartId/payment-sessions/tavu', call => {
    cartIn(call).loanUuid = (call.body.data as {loan_uuid: string}).loan_uuid;
    return showCart(call);
  }),
  post('commerce/store/carts/:cartId/complete', completeCart),

  get('commerce/store/orders/cart/:cartId', ({ids, user}) => {
    const loan =
      accountOf(user).loans.find(({marketplaceCartId}) => marketplaceCartId === ids.cartId) ??
      refuse(404, {message: 'No encontramos ese pedido.'});
    const orders = ordersOf(user);
    const order = orders.get(loan.uuid) ?? describeOrder(user, loan);
    orders.set(loan.uuid, order);
    return {order};
  }),
];

export const english = {'No encontramos ese pedido.': "We can't find that order."};
