import {fillPage} from '../fillPage';
import {webShops} from '../home/shops';
import {formatMoney} from '../ledger/money';
import {discountOf, marketItems} from '../market/catalogue';
import {variantsOf} from '../market/variants';
import {type Call, type Document, get} from '../operation';

// The marketplace's product pages. They send the variant that the user has chosen to the app.

function showProduct({ids, translate}: Call): Document {
  const item = marketItems.find(({handle}) => handle === ids.handle);
  if (!item) {
    return fillPage('market/gone.html', translate);
  }
  const {title, icon, merchantName} = item.product;
  const cents = item.price * 100;
  const discount = discountOf(item);
  const product = {
    name: translate(title),
    shop: merchantName,
    shopPage: webShops.find(shop => shop.title === merchantName)?.url,
    picture: icon?.imageUrl,
    price: formatMoney(cents - discount),
    fullPrice: discount > 0 ? formatMoney(cents) : null,
    variants: variantsOf(item).map(({id, name}) => ({id, name: translate(name)})),
  };
  return fillPage('market/page.html', translate, {product: JSON.stringify(product)});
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
