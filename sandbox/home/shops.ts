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
function shop(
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
  shop('Moda Bugambilia', 'Ropa y accesorios', 'playera', 'rosa', 'MB', {badge: 'VIP'}),
  shop('Tenis Correcaminos', 'Calzado deportivo', 'tenis', 'naranja', 'TC'),
  shop('Electro Mezquite', 'Pantallas, celulares y cómputo', 'laptop', 'azul', 'EM'),
  shop('Casa Jacaranda', 'Muebles y decoración', 'sofa', 'lila', 'CJ', {
    secondaryText: {text: 'hasta 12 pagos', styles: {color: '#0A7455'}},
  }),
  shop('Mascotas Xolo', 'Alimento y juguetes', 'huella', 'menta', 'MX'),
  shop('Belleza Nácar', 'Maquillaje y cuidado de la piel', 'flor', 'coral', 'BN'),
  shop('Librería El Ahuehuete', 'Libros y papelería', 'libro', 'nopal', 'LA'),
  shop('Viajes Golondrina', 'Vuelos y hoteles', 'avion', 'cielo', 'VG'),
  shop('Deportes Jaguar', 'Todo para entrenar', 'pesa', 'tinta', 'DJ'),
  shop('Juguetería Trompo', 'Juegos para todas las edades', 'trompo', 'sol', 'JT'),
  shop('Bicis Piñón', 'Bicicletas y refacciones', 'bici', 'nopal', 'BP'),
  shop('Foto Luciérnaga', 'Cámaras e impresiones', 'camara', 'tinta', 'FL'),
];

/** Shops that accept one-time cards at their counter. */
export const physicalShops = [
  shop('Abarrotes Doña Lupe', 'Despensa', 'canasta', 'nopal', 'DL'),
  shop('Farmacia La Ceiba', 'Medicinas las 24 horas', 'cruz', 'menta', 'LC'),
  shop('Ferretería El Yunque', 'Herramientas y pintura', 'martillo', 'naranja', 'FY'),
  shop('Zapatería Trébol', 'Calzado para toda la familia', 'tenis', 'azul', 'ZT'),
  shop('Electro Mezquite', 'Electrónica', 'laptop', 'azul', 'EM'),
  shop('Súper Tianguis Azul', 'Supermercado', 'bolsa', 'cielo', 'TA'),
  shop('Óptica Mirador', 'Lentes y exámenes de la vista', 'reloj', 'tinta', 'OM'),
  shop('Deportes Jaguar', 'Todo para entrenar', 'balon', 'tinta', 'DJ'),
];

export const restaurants = [
  shop('Taquería El Comal Azul', 'Tacos y antojitos', 'taco', 'sol', 'CA'),
  shop('Café Tres Volcanes', 'Café de altura', 'taza', 'naranja', 'TV'),
  shop('Cocina Hierbabuena', 'Comida corrida', 'licuadora', 'menta', 'CH'),
  shop('Pan de la Abuela Chayo', 'Panadería', 'tienda', 'rosa', 'PA'),
];

const WITH_OWN_SITE = [
  'Farmacia La Ceiba',
  'Zapatería Trébol',
  'Súper Tianguis Azul',
  'Óptica Mirador',
  'Taquería El Comal Azul',
  'Pan de la Abuela Chayo',
];

/** Whether a physical shop or a restaurant also accepts one-time cards on its own website. */
export const hasOwnSite = ({title}: Product): boolean => WITH_OWN_SITE.includes(title);

/** Stands for all shops that aren't listed. The app finds it by the title "Other". */
export const otherShop = shop('Other', 'Cualquier otra tienda', 'tienda', 'azul', '', {
  priceProperties: null,
  merchantName: 'Otra tienda',
});
