import {groupDigits} from '../everywhere/cards';
import {fillPage, readPage} from '../fillPage';
import {allProducts} from '../home/sections';
import {type Call, Document, get, refuse} from '../operation';
import {cardsForPages, usedCards} from '../shop/cards';
import {thingsOf} from '../shop/things';

// The websites of the made-up shops.

function showPage({ids, translate}: Call): Document {
  const shop = allProducts.get(ids.shop ?? '') ?? refuse(404);
  return fillPage('shop/page.html', translate, {
    name: shop.title,
    greeting: shop.subtitle ?? '',
    color: shop.icon?.backgroundColorHex ?? '',
    logo: shop.icon?.imageUrl ?? '',
    things: JSON.stringify(thingsOf(shop.title)),
  });
}

/** Charges the card that the checkout has sent, and thanks for the purchase. */
function pay(call: Call): Document {
  usedCards.add(groupDigits(call.query.number ?? ''));
  return showPage(call);
}

export const operations = [
  get('shop-pages/:shop/home', showPage, 'NONE'),
  get('shop-pages/:shop/basket', showPage, 'NONE'),
  get('shop-pages/:shop/checkout', showPage, 'NONE'),
  get('shop-pages/:shop/thanks', pay, 'NONE'),

  get(
    'shop-pages/checkout-script',
    () => new Document('.js', readPage('shop/checkoutScript.js')),
    'NONE',
  ),
  get('shop-pages/cards/:key', ({ids}) => cardsForPages.get(ids.key ?? ''), 'NONE'),
];
