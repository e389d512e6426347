import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {fillIn} from '../fillIn';
import {allProducts} from '../home/sections';
import {type Call, Document, get, Refusal} from '../operation';
import {cardsForPages} from '../shop/cards';
import {thingsOf} from '../shop/things';

// The shops' own pages. To the app they are pages like any other on the web.

const read = (name: string) => readFileSync(join(__dirname, '..', 'shop', name), 'utf8');

const page = read('page.html');
const checkoutScript = read('checkoutScript.js');

function showPage({ids}: Call): Document {
  const shop = allProducts.get(ids.shop ?? '');
  if (!shop) {
    throw new Refusal(404);
  }
  const values: Record<string, string> = {
    name: shop.title,
    greeting: shop.subtitle ?? '',
    color: shop.icon?.backgroundColorHex ?? '',
    logo: shop.icon?.imageUrl ?? '',
    things: JSON.stringify(thingsOf(shop.title)),
  };
  return new Document('.html', fillIn(page, values));
}

export const operations = [
  get('shop-pages/:shop/home', showPage, 'NONE'),
  get('shop-pages/:shop/basket', showPage, 'NONE'),
  get('shop-pages/:shop/checkout', showPage, 'NONE'),
  get('shop-pages/:shop/thanks', showPage, 'NONE'),

  get('shop-pages/checkout-script', () => new Document('.js', checkoutScript), 'NONE'),
  get('shop-pages/cards/:key', ({ids}) => cardsForPages.get(ids.key ?? ''), 'NONE'),
];
