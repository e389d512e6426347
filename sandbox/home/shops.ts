import type {Product} from '../../src/api/types/home';
import type {Motif} from './motifs';
import {logo, type Palette} from './pictures';
import {uuidOf} from './uuidOf';

/** The script that reads the total in a shop's checkout and fills in the one-time card. */
const mobileInjectionParameters = {
  urlRegex: '/shop-pages/[^/]+/checkout',
  injectedJS: `document.head.append(
    Object.assign(document.createElement('script'), {src: '/api/shop-pages/checkout-script'}),
  );`,
};

/** A merchant that accepts one-time cards. */
function makeShop(
  title: string,
  subtitle: string,
  motif: Motif,
  palette: Palette,
  initials: string,
  details: Partial<Product> = {},
): Product {
  return {
    uuid: uuidOf(title),
    merchantUuid: uuidOf(`comercio ${title}`),
    title,
    subtitle,
    icon: logo(motif, palette, initials),
    url: `/api/shop-pages/${uuidOf(title)}/home`,
    ott: true,
    mobileInjectionParameters,
    ...details,
  };
}

/** Shops with a website. */
export const webShops = [
  makeShop('Moda Bugambilia', 'Ropa y accesorios', 'playera', 'rosa', 'MB', {badge: 'VIP'}),
  makeShop('Tenis Correcaminos', 'Calzado deportivo', 'tenis', 'naranja', 'TC'),
  makeShop('Electro Mezquite', 'Pantallas, celulares y cómputo', 'laptop', 'azul', 'EM'),
  makeShop('Casa Jacaranda', 'Muebles y decoración', 'sofa', 'lila', 'CJ', {
    secondaryText: {text: 'hasta 12 pagos', styles: {color: '#0A7455'}},
  }),
  makeShop('Mascotas Xolo', 'Alimento y juguetes', 'huella', 'menta', 'MX'),
  makeShop('Belleza Nácar', 'Maquillaje y cuidado de la piel', 'flor', 'coral', 'BN'),
  makeShop('Librería El Ahuehuete', 'Libros y papelería', 'libro', 'nopal', 'LA'),
  makeShop('Viajes Golondrina', 'Vuelos y hoteles', 'avion', 'cielo', 'VG'),
  makeShop('Deportes Jaguar', 'Todo para entrenar', 'pesa', 'tinta', 'DJ'),
  makeShop('Juguetería Trompo', 'Juegos para todas las edades', 'trompo', 'sol', 'JT'),
  makeShop('Bicis Piñón', 'Bicicletas y refacciones', 'bici', 'nopal', 'BP'),
  makeShop('Foto Luciérnaga', 'Cámaras e impresiones', 'camara', 'tinta', 'FL'),
];

/** Shops that accept one-time cards at their counter. */
export const physicalShops = [
  makeShop('Abarrotes Doña Lupe', 'Despensa', 'canasta', 'nopal', 'DL'),
  makeShop('Farmacia La Ceiba', 'Medicinas las 24 horas', 'cruz', 'menta', 'LC'),
  makeShop('Ferretería El Yunque', 'Herramientas y pintura', 'martillo', 'naranja', 'FY'),
  makeShop('Zapatería Trébol', 'Calzado para toda la familia', 'tenis', 'azul', 'ZT'),
  makeShop('Electro Mezquite', 'Electrónica', 'laptop', 'azul', 'EM'),
  makeShop('Súper Tianguis Azul', 'Supermercado', 'bolsa', 'cielo', 'TA'),
  makeShop('Óptica Mirador', 'Lentes y exámenes de la vista', 'reloj', 'tinta', 'OM'),
  makeShop('Deportes Jaguar', 'Todo para entrenar', 'balon', 'tinta', 'DJ'),
];

export const restaurants = [
  makeShop('Taquería El Comal Azul', 'Tacos y antojitos', 'taco', 'sol', 'CA'),
  makeShop('Café Tres Volcanes', 'Café de altura', 'taza', 'naranja', 'TV'),
  makeShop('Cocina Hierbabuena', 'Comida corrida', 'licuadora', 'menta', 'CH'),
  makeShop('Pan de la Abuela Chayo', 'Panadería', 'tienda', 'rosa', 'PA'),
];

const SHOPS_WITH_OWN_SITE = [
  'Farmacia La Ceiba',
  'Zapatería Trébol',
  'Súper Tianguis Azul',
  'Óptica Mirador',
  'Taquería El Comal Azul',
  'Pan de la Abuela Chayo',
];

/** Whether a physical shop or a restaurant also accepts one-time cards on its own website. */
export const hasOwnSite = ({title}: Product): boolean => SHOPS_WITH_OWN_SITE.includes(title);

/** Stands for all shops that aren't listed. The app finds it by the title "Other". */
export const otherShop = makeShop('Other', 'Cualquier otra tienda', 'tienda', 'azul', '', {
  priceProperties: null,
  merchantName: 'Otra tienda',
});
