/*
 * Lays out the marketplace's stock as categories, subcategories and products. Products that the
 * home screen also offers are looked up in its goods by title, and the others are made here with
 * makeItem. All of this runs once while the module loads, and the catalogue then flattens the
 * result into marketItems and productCategories. Names and titles do more than label things, since
 * the catalogue derives ids and handles from them.
 */
import type {Product} from '../../src/api/types/home';
import {goods, makeItem, percentOff} from '../home/goods';
import type {Motif} from '../home/motifs';
import type {Palette} from '../home/pictures';

/**
 * Returns the very object that the home screen's goods hold, not a copy, so the product has the
 * same uuid in both places and findMarketItem finds it by the uuid of the home screen's product.
 * For the same reason, a change to the returned object would also show up in goods.
 */
function findHomeProduct(title: string): Product {
  // The title must match to the letter, including accents and the inch mark in 'Laptop Tecolote
  // 14"'. If two goods shared a title, the first would be taken.
  const product = goods.find(other => other.title === title);
  // The lookups run while `shelves` is being built, so a title that was renamed in goods stops the
  // import of this module, and with it the catalogue, instead of leaving a gap on a shelf that
  // only shows up later.
  if (!product) {
    throw new Error(`The home screen offers no "${title}"`);
  }
  return product;
}

/**
 * The order of the shelves and of their subcategories matters, because productCategories takes
 * each rank from it. Moving a shelf from first to third place changes its rank from 0 to 2.
 * Product titles should stay distinct across the shelves: the handle comes from the title, variant
 * ids come from the handle, and findVariant stops at the first item that matches.
 */
interface Shelf {
  /**
   * Also the source of the category's id and handle, and part of the id of each of its
   * subcategories. Renaming a category therefore changes all of these ids, and a filter that still
   * uses an old one finds nothing.
   */
  name: string;
  /**
   * The motif and palette of the category's logo, in the order in which the catalogue spreads them
   * into logo(). They don't affect the pictures of the products, which get a pair of their own in
   * makeItem.
   */
  look: [Motif, Palette];
  /** The items by the name of their subcategory. */
  subcategories: Record<string, Product[]>;
}

/** All items of the marketplace by category. The most popular item of each subcategory comes first. */
export const shelves: Shelf[] = [
  {
    name: 'Tecnología',
    look: ['laptop', 'azul'],
    subcategories: {
      Audio: [
        findHomeProduct('Audífonos Cenzontle Pro'),
        makeItem(
          'Bocina Chicharra',
          'Electro Mezquite',
          ['audifonos', 'coral'],
          749,
          percentOff(10),
        ),
        makeItem('Audífonos Grillo', 'Electro Mezquite', ['audifonos', 'menta'], 549),
        makeItem('Radio Serenata', 'Electro Mezquite', ['antena', 'sol'], 420),
      ],
      Cómputo: [
        findHomeProduct('Laptop Tecolote 14"'),
        makeItem('Monitor Mirador 24"', 'Electro Mezquite', ['pantalla', 'tinta'], 2890),
        makeItem(
          'Laptop Tecolote 16"',
          'Electro Mezquite',
          ['laptop', 'tinta'],
          15999,
          percentOff(12),
        ),
      ],
      'Celulares y relojes': [
        findHomeProduct('Reloj Venado Fit'),
        makeItem(
          'Celular Colibrí 128 GB',
          'Electro Mezquite',
          ['celular', 'lila'],
          3999,
          percentOff(15),
        ),
        makeItem('Celular Colibrí Mini', 'Electro Mezquite', ['celular', 'rosa'], 2749),
        makeItem('Reloj Gaviota', 'Deportes Jaguar', ['reloj', 'azul'], 1290),
      ],
      Cámaras: [
        findHomeProduct('Cámara Luciérnaga Mini'),
        makeItem('Cámara Luciérnaga Viaje', 'Foto Luciérnaga', ['camara', 'coral'], 7420),
      ],
    },
  },
  {
    name: 'Hogar',
    look: ['sofa', 'lila'],
    subcategories: {
      Cocina: [
        findHomeProduct('Licuadora Molcajete 700 W'),
        makeItem('Juego de 4 tazas Talavera', 'Casa Jacaranda', ['taza', 'azul'], 380),
        makeItem(
          'Licuadora de mano Metate',
          'Casa Jacaranda',
          ['licuadora', 'menta'],
          469,
          percentOff(20),
        ),
        makeItem('Canasta de palma', 'Casa Jacaranda', ['canasta', 'sol'], 265),
      ],
      Sala: [
        findHomeProduct('Sofá Siesta de 2 plazas'),
        makeItem('Sillón Hamaca', 'Casa Jacaranda', ['sofa', 'naranja'], 4290, percentOff(10)),
        makeItem('Pantalla Ventanal 43"', 'Electro Mezquite', ['pantalla', 'azul'], 6499),
      ],
      Iluminación: [
        findHomeProduct('Lámpara Luna Llena'),
        makeItem('Lámpara de buró Cocuyo', 'Casa Jacaranda', ['lampara', 'coral'], 349),
        makeItem('Lámpara de pie Garza', 'Casa Jacaranda', ['lampara', 'cielo'], 1190),
      ],
      Herramientas: [
        makeItem('Martillo Roble', 'Ferretería El Clavo', ['martillo', 'naranja'], 189),
        makeItem(
          'Juego de 24 herramientas',
          'Ferretería El Clavo',
          ['martillo', 'tinta'],
          899,
          percentOff(15),
        ),
      ],
    },
  },
  {
    name: 'Moda',
    look: ['playera', 'rosa'],
    subcategories: {
      Ropa: [
        findHomeProduct('Playera de algodón Nopalito'),
        makeItem('Playera Bugambilia', 'Moda Bugambilia', ['playera', 'rosa'], 259),
        makeItem(
          'Blusa bordada Istmo',
          'Moda Bugambilia',
          ['playera', 'coral'],
          590,
          percentOff(10),
        ),
      ],
      Calzado: [
        findHomeProduct('Tenis Liebre para correr'),
        makeItem('Tenis Vereda', 'Tenis Correcaminos', ['tenis', 'nopal'], 1249),
        makeItem('Tenis Duna de bota', 'Tenis Correcaminos', ['tenis', 'sol'], 1590),
      ],
      Accesorios: [
        findHomeProduct('Bolsa de mano Talavera'),
        makeItem('Mochila Mezclilla', 'Moda Bugambilia', ['bolsa', 'tinta'], 650),
        makeItem('Reloj Medianoche', 'Moda Bugambilia', ['reloj', 'tinta'], 890, percentOff(25)),
      ],
    },
  },
  {
    name: 'Deportes',
    look: ['balon', 'menta'],
    subcategories: {
      Ciclismo: [
        findHomeProduct('Bicicleta Sierra rodada 29'),
        makeItem(
          'Bicicleta Barrio rodada 26',
          'Bicis Piñón',
          ['bici', 'cielo'],
          4990,
          percentOff(10),
        ),
      ],
      Ejercicio: [
        findHomeProduct('Mancuernas de 10 kg'),
        findHomeProduct('Balón Relámpago'),
        makeItem('Mancuernas de 5 kg', 'Deportes Jaguar', ['pesa', 'cielo'], 429),
        makeItem('Balón Llano', 'Deportes Jaguar', ['balon', 'coral'], 229),
      ],
    },
  },
  {
    name: 'Juegos',
    look: ['control', 'coral'],
    subcategories: {
      Videojuegos: [
        findHomeProduct('Control inalámbrico Axolote'),
        makeItem('Control clásico Ajolotito', 'Electro Mezquite', ['control', 'azul'], 590),
      ],
      Juguetes: [
        findHomeProduct('Trompo de colección'),
        makeItem(
          'Tren de madera Chihuahua',
          'Juguetería Trompo',
          ['autobus', 'coral'],
          459,
          percentOff(10),
        ),
        makeItem('Avión de papel maché', 'Juguetería Trompo', ['avion', 'cielo'], 149),
      ],
    },
  },
  {
    name: 'Mascotas',
    look: ['huella', 'naranja'],
    subcategories: {
      Alimento: [
        findHomeProduct('Croquetas Xolo 10 kg'),
        makeItem('Croquetas Xolo cachorro', 'Mascotas Xolo', ['huella', 'lila'], 489),
      ],
      Casas: [
        makeItem('Casita Petate', 'Mascotas Xolo', ['casa', 'naranja'], 1190, percentOff(15)),
      ],
    },
  },
  {
    name: 'Belleza',
    look: ['flor', 'sol'],
    subcategories: {
      Piel: [
        findHomeProduct('Crema de noche Nácar'),
        makeItem('Crema de día Nácar', 'Belleza Nácar', ['flor', 'cielo'], 389),
      ],
      Fragancias: [
        findHomeProduct('Agua de azahar'),
        makeItem('Agua de gardenia', 'Belleza Nácar', ['gota', 'rosa'], 349, percentOff(10)),
      ],
    },
  },
];
