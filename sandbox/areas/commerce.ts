import {randomUUID} from 'node:crypto';
import type {CommerceOrder} from '../../src/api/types/commerce';
import {goods} from '../home/goods';
import type {Loan} from '../ledger/account';
import {accountOf} from '../ledger/ledger';
import {get, post, Refusal} from '../operation';
import {perPerson, personWith} from '../people';

const DELIVERY_CODE = '4821';

const describeOrder = ({madeAt, title}: Loan): CommerceOrder => {
  const good = goods.find(other => other.title === title);
  return {
    created_at: madeAt.toISOString(),
    items: [{title, thumbnail: good?.icon?.imageUrl}],
    children: [
      {
        id: randomUUID(),
        status: 'pending',
        fulfillment_status: 'shipped',
        store: {
          name: good?.merchantName ?? undefined,
          metadata: {min_delivery_days: '3', max_delivery_days: '6'},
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

const ordersOf = perPerson(() => new Map<string, CommerceOrder>());

export const operations = [
  /** The marketplace takes the token of the back end itself for its own. */
  post(
    'commerce/store/auth/tavu/token',
    ({body}) => {
      personWith(`Bearer ${body.auth_token}`, ['API']);
      return {access_token: body.auth_token};
    },
    'NONE',
  ),

  get('commerce/store/orders/cart/:cartId', ({ids, person}) => {
    const loan = accountOf(person).loans.find(
      ({marketplaceCartId}) => marketplaceCartId === ids.cartId,
    );
    if (!loan) {
      throw new Refusal(404, {message: 'No encontramos ese pedido.'});
    }
    const orders = ordersOf(person);
    const order = orders.get(loan.uuid) ?? describeOrder(loan);
    orders.set(loan.uuid, order);
    return {order};
  }),
];

export const english = {'No encontramos ese pedido.': "We can't find that order."};
