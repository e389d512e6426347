import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {fillIn} from '../fillIn';
import {webShops} from '../home/shops';
import {showMoney} from '../ledger/money';
import {discountOf, wares} from '../market/catalogue';
import {variantsOf} from '../market/variants';
import {type Call, Document, get} from '../operation';

// The marketplace's own pages. What is chosen there the app takes over.

const read = (name: string) => readFileSync(join(__dirname, '..', 'market', name), 'utf8');

const page = read('page.html');
const gonePage = read('gone.html');

function showProduct({ids, say}: Call): Document {
  const ware = wares.find(({handle}) => handle === ids.handle);
  if (!ware) {
    const title = say('Este producto ya no está');
    const text = say('En la tienda hay muchos más. Vuelve y encuentra el tuyo.');
    return new Document('.html', fillIn(gonePage, {title, text}));
  }
  const {title, icon, merchantName} = ware.product;
  const cents = ware.price * 100;
  const discount = discountOf(ware);
  const product = {
    name: say(title),
    shop: merchantName,
    shopPage: webShops.find(shop => shop.title === merchantName)?.url,
    picture: icon?.imageUrl,
    price: showMoney(cents - discount),
    fullPrice: discount > 0 ? showMoney(cents) : null,
    variants: variantsOf(ware).map(({id, name}) => ({id, name: say(name)})),
    texts: {
      language: say('es'),
      choose: say('Elige una opción'),
      buy: say('Comprar'),
      wait: say('Un momento…'),
      note: say('Llega a tu casa en una o dos semanas. Lo pagas poco a poco con tu crédito.'),
      more: say('¿Buscas otro modelo?'),
      visit: say('Visita nuestra tienda en línea'),
    },
  };
  return new Document('.html', fillIn(page, {product: JSON.stringify(product)}));
}

export const operations = [get('storefront/mx/products/:handle', showProduct, 'NONE')];

export const english = {
  es: 'en',
  'Este producto ya no está': 'This product is gone',
  'En la tienda hay muchos más. Vuelve y encuentra el tuyo.':
    'The shop has many more. Go back and find yours.',
  'Elige una opción': 'Choose an option',
  Comprar: 'Buy',
  'Un momento…': 'One moment…',
  'Llega a tu casa en una o dos semanas. Lo pagas poco a poco con tu crédito.':
    'It arrives in one or two weeks. You pay for it bit by bit with your credit.',
  '¿Buscas otro modelo?': 'Looking for another model?',
  'Visita nuestra tienda en línea': 'Visit our online shop',
  Chica: 'Small',
  Mediana: 'Medium',
  Grande: 'Large',
  Negro: 'Black',
  Blanco: 'White',
  Azul: 'Blue',
  Madera: 'Wood',
  'Edición de aniversario': 'Anniversary edition',
};
