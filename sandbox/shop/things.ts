import type {Motif} from '../home/motifs';
import {picture} from '../home/pictures';

interface Thing {
  name: string;
  picture: string;
  pesos: number;
}

type Offer = [name: string, motif: Motif, pesos: number];

const offers: Record<string, Offer[]> = {
  'Moda Bugambilia': [
    ['Blusa bordada', 'playera', 590],
    ['Bolsa de yute', 'bolsa', 420],
    ['Reloj de pulsera', 'reloj', 890],
    ['Playera de lino', 'playera', 349],
  ],
  'Tenis Correcaminos': [
    ['Tenis Vereda', 'tenis', 1249],
    ['Tenis Duna de bota', 'tenis', 1590],
    ['Playera para correr', 'playera', 399],
    ['Mochila ligera', 'bolsa', 650],
  ],
  'Electro Mezquite': [
    ['Audífonos Grillo', 'audifonos', 549],
    ['Celular Colibrí', 'celular', 3999],
    ['Pantalla de 43 pulgadas', 'pantalla', 6499],
    ['Control universal', 'control', 329],
  ],
  'Casa Jacaranda': [
    ['Lámpara de buró', 'lampara', 549],
    ['Juego de tazas', 'taza', 380],
    ['Sillón Hamaca', 'sofa', 4290],
    ['Canasta de palma', 'canasta', 265],
  ],
  'Mascotas Xolo': [
    ['Croquetas para cachorro', 'huella', 489],
    ['Pelota que rebota', 'balon', 95],
    ['Casita de madera', 'casa', 1190],
    ['Plato antiderrames', 'gota', 179],
  ],
  'Belleza Nácar': [
    ['Crema de manos', 'flor', 149],
    ['Sérum de nopal', 'gota', 389],
    ['Estuche de regalo', 'regalo', 749],
    ['Perfume Azahar', 'flor', 920],
  ],
  'Librería El Ahuehuete': [
    ['Cuentos del monte', 'libro', 229],
    ['Atlas de México', 'libro', 640],
    ['Cuaderno rayado', 'libro', 85],
    ['Lámpara de lectura', 'lampara', 310],
  ],
  'Viajes Golondrina': [
    ['Oaxaca, 3 noches', 'avion', 5890],
    ['Valle de Bravo, 2 noches', 'autobus', 3250],
    ['Renta de auto, 1 día', 'coche', 780],
    ['Maleta de mano', 'bolsa', 1150],
  ],
  'Deportes Jaguar': [
    ['Balón de futbol', 'balon', 429],
    ['Mancuernas de 5 kg', 'pesa', 560],
    ['Tenis de entrenamiento', 'tenis', 1390],
    ['Botella térmica', 'gota', 289],
  ],
  'Juguetería Trompo': [
    ['Trompo de madera', 'trompo', 120],
    ['Camioncito', 'autobus', 260],
    ['Balón de colores', 'balon', 145],
    ['Caja sorpresa', 'regalo', 350],
  ],
  'Bicis Piñón': [
    ['Bicicleta Paseo', 'bici', 4690],
    ['Bicicleta infantil', 'bici', 2490],
    ['Luz delantera', 'rayo', 319],
    ['Botella para ruta', 'gota', 149],
  ],
  'Foto Luciérnaga': [
    ['Cámara instantánea', 'camara', 1899],
    ['Álbum de 100 fotos', 'libro', 320],
    ['Funda para cámara', 'bolsa', 459],
    ['Sesión de retrato', 'camara', 990],
  ],
};

const vouchers: Offer[] = [
  ['Vale de $200', 'regalo', 200],
  ['Vale de $500', 'regalo', 500],
  ['Vale de $1,000', 'regalo', 1000],
];

const palettes = ['azul', 'coral', 'menta', 'sol'] as const;

/** The products on a shop's website. Shops without products of their own sell vouchers. */
export const thingsOf = (shop: string): Thing[] =>
  (offers[shop] ?? vouchers).map(([name, motif, pesos], index) => ({
    name,
    pesos,
    picture: picture(motif, palettes[index % palettes.length] ?? 'azul').imageUrl ?? '',
  }));
