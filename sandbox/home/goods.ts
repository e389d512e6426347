/*
 * Holds the products of the marketplace and prepares them in two forms. `makeItem` derives uuids,
 * URL and formatted price from a few arguments, and the products are written down by category. A
 * second step copies them into `shelves`, adding the category names by which they are filtered.
 * Both exports, the flat list and the response by category, are built from these copies, so they
 * agree on the tags.
 */
import type {PriceProperties, Product} from '../../src/api/types/home';
import {foldAccents} from '../foldAccents';
import {type CategoryContent, describeCategories} from './categories';
import type {Motif} from './motifs';
import {logo, type Palette, picture} from './pictures';
import {uuidOf} from './uuidOf';

/**
 * Expects pesos, not cents: 1899 becomes "$1,899.00".
 */
const pesos = new Intl.NumberFormat('es-MX', {style: 'currency', currency: 'MXN'});

/** Converts a title to the last part of a URL, such as "laptop-tecolote-14". */
export const toHandle = (title: string): string =>
  foldAccents(title)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** Makes a product of the marketplace. All of them can be paid without interest. */
export function makeItem(
  title: string,
  merchantName: string,
  [motif, palette]: [Motif, Palette],
  price: number,
  offer: Omit<PriceProperties, 'price'> = {},
): Product {
  // The title determines both the uuid and the URL, so it has to be unique, and changing it
  // changes both. For 'Laptop Tecolote 14"', the quotation mark becomes a hyphen at the end, which
  // `toHandle` then removes, leaving "laptop-tecolote-14". The prefix "comercio" keeps a
  // merchant's uuid apart from that of a product with the same name. `formattedPrice` is the full
  // price, even if `offer` contains a reduction, which is passed on in fields of its own.
  return {
    uuid: uuidOf(title),
    title,
    subtitle: merchantName,
    merchantName,
    merchantUuid: uuidOf(`comercio ${merchantName}`),
    icon: picture(motif, palette),
    url: `/api/storefront/mx/products/${toHandle(title)}`,
    isMarketplace: true,
    priceProperties: {price, formattedPrice: pesos.format(price), isZeroApr: true, ...offer},
    badgeV2: {
      type: 'MARKETPLACE_ZERO_APR',
      text: 'Sin intereses',
      backgroundColor: '#0A7455',
      textColor: '#FFFFFF',
    },
  };
}

/**
 * Takes a percentage such as 15, not a fraction such as 0.15. The reduced price isn't calculated
 * here; an offer with a known final price uses `reducedPrice` instead.
 */
export const percentOff = (discountPercentage: number) => ({discountPercentage});

/**
 * The source data, before the tags are added. `iconBadge` is a field of the product and not of its
 * price, so `makeItem` can't take it as part of an offer and it is added by a spread around the
 * call. Prices are in pesos.
 */
const categories: CategoryContent[] = [
  {
    name: 'Tecnología',
    icon: logo('laptop', 'azul'),
    products: [
      makeItem('Audífonos Cenzontle Pro', 'Electro Mezquite', ['audifonos', 'lila'], 1899, {
        reducedPrice: 1299,
      }),
      makeItem('Laptop Tecolote 14"', 'Electro Mezquite', ['laptop', 'azul'], 11499),
      makeItem('Reloj Venado Fit', 'Deportes Jaguar', ['reloj', 'menta'], 2199, percentOff(15)),
      makeItem('Cámara Luciérnaga Mini', 'Foto Luciérnaga', ['camara', 'tinta'], 3650),
    ],
  },
  {
    name: 'Hogar',
    icon: logo('sofa', 'lila'),
    products: [
      {
        ...makeItem('Licuadora Molcajete 700 W', 'Casa Jacaranda', ['licuadora', 'naranja'], 949),
        iconBadge: 'Envío gratis',
      },
      makeItem('Sofá Siesta de 2 plazas', 'Casa Jacaranda', ['sofa', 'cielo'], 7899),
      makeItem('Lámpara Luna Llena', 'Casa Jacaranda', ['lampara', 'sol'], 620, {
        reducedPrice: 499,
      }),
    ],
  },
  {
    name: 'Moda',
    icon: logo('playera', 'rosa'),
    products: [
      {
        ...makeItem(
          'Tenis Liebre para correr',
          'Tenis Correcaminos',
          ['tenis', 'coral'],
          1599,
          percentOff(20),
        ),
        iconBadge: 'Más vendido',
      },
      makeItem('Playera de algodón Nopalito', 'Moda Bugambilia', ['playera', 'nopal'], 289),
      makeItem('Bolsa de mano Talavera', 'Moda Bugambilia', ['bolsa', 'azul'], 1190, {
        reducedPrice: 890,
      }),
    ],
  },
  {
    name: 'Deportes',
    icon: logo('balon', 'menta'),
    products: [
      makeItem('Bicicleta Sierra rodada 29', 'Bicis Piñón', ['bici', 'naranja'], 8990),
      makeItem('Mancuernas de 10 kg', 'Deportes Jaguar', ['pesa', 'tinta'], 760),
      makeItem('Balón Relámpago', 'Deportes Jaguar', ['balon', 'sol'], 349),
    ],
  },
  {
    name: 'Juegos',
    icon: logo('control', 'coral'),
    products: [
      makeItem(
        'Control inalámbrico Axolote',
        'Electro Mezquite',
        ['control', 'rosa'],
        1150,
        percentOff(10),
      ),
      makeItem('Trompo de colección', 'Juguetería Trompo', ['trompo', 'coral'], 189),
    ],
  },
  {
    name: 'Mascotas',
    icon: logo('huella', 'naranja'),
    products: [
      makeItem('Croquetas Xolo 10 kg', 'Mascotas Xolo', ['huella', 'menta'], 899, {
        reducedPrice: 749,
      }),
    ],
  },
  {
    name: 'Belleza',
    icon: logo('flor', 'sol'),
    products: [
      makeItem('Crema de noche Nácar', 'Belleza Nácar', ['flor', 'rosa'], 459, percentOff(25)),
      makeItem('Agua de azahar', 'Belleza Nácar', ['gota', 'lila'], 319),
    ],
  },
];

/**
 * Either kind of reduction is enough, while 0 and a missing value count as none. "Reloj Venado
 * Fit" with 15 percent off is therefore tagged "Tecnología" and "Ofertas". "Licuadora Molcajete
 * 700 W" has a badge but no reduction, so it gets just "Hogar".
 */
const isReduced = ({priceProperties}: Product) =>
  Boolean(priceProperties?.reducedPrice || priceProperties?.discountPercentage);

/** The categories with their products. The app filters the products by `marketplaceCategories`. */
const shelves: CategoryContent[] = categories.map(category => ({
  ...category,
  products: category.products.map(product => ({
    ...product,
    marketplaceCategories: [category.name, ...(isReduced(product) ? ['Ofertas'] : [])],
  })),
}));

/**
 * Taken from `shelves` and not from `categories`, whose products lack `marketplaceCategories`. The
 * products keep the order of the categories.
 */
export const goods = shelves.flatMap(({products}) => products);

export const goodsByCategory = describeCategories([
  ...shelves,
  {name: 'Todo', icon: logo('bolsa', 'tinta'), products: goods},
]);
