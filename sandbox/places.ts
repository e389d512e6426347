import type {AddressMX, AddressSuggestion} from '../src/api/types/address';
import {foldAccents} from './foldAccents';

const MAX_SUGGESTIONS = 5;
const HOUSE_NUMBER = /^\d{1,4}(-?[a-z])?$/;

const placesIn = (
  postalCode: string,
  colony: string,
  delegation: string,
  city: string,
  state: string,
  streets: string[],
): AddressMX[] =>
  [undefined, ...streets].map(street => ({street, colony, delegation, city, state, postalCode}));

/**
 * Real neighbourhoods with made-up streets. The first place of each is the neighbourhood without a street.
 */
const neighbourhoods = [
  placesIn('06700', 'Roma Norte', 'Cuauhtémoc', 'Ciudad de México', 'Ciudad de México', [
    'Calle Jacarandas',
    'Avenida del Ahuehuete',
    'Calle Colibrí',
  ]),
  placesIn('03020', 'Narvarte Poniente', 'Benito Juárez', 'Ciudad de México', 'Ciudad de México', [
    'Calle Cenzontle',
    'Avenida de los Volcanes',
    'Calle Quetzal',
  ]),
  placesIn('04100', 'Del Carmen', 'Coyoacán', 'Ciudad de México', 'Ciudad de México', [
    'Calle de la Higuera Vieja',
    'Callejón del Organillero',
    'Calle Bugambilias',
  ]),
  placesIn('53100', 'Ciudad Satélite', 'Naucalpan de Juárez', 'Naucalpan', 'Estado de México', [
    'Circuito Astrónomos',
    'Avenida de los Cometas',
    'Calle Telescopio',
  ]),
  placesIn('44160', 'Americana', 'Guadalajara', 'Guadalajara', 'Jalisco', [
    'Calle Agaves',
    'Avenida de las Rosas Blancas',
    'Calle Mariachis',
  ]),
  placesIn('44630', 'Providencia', 'Guadalajara', 'Guadalajara', 'Jalisco', [
    'Calle Tequileros',
    'Avenida Laguna Serena',
    'Calle Barranca Honda',
  ]),
  placesIn('64060', 'Obispado', 'Monterrey', 'Monterrey', 'Nuevo León', [
    'Calle Mirador del Cerro',
    'Avenida Fundidores',
    'Calle Huizache',
  ]),
  placesIn('66220', 'Del Valle', 'San Pedro Garza García', 'San Pedro Garza García', 'Nuevo León', [
    'Calzada de los Encinos',
    'Calle Río Escondido',
    'Avenida Sierra Azul',
  ]),
  placesIn('72000', 'Centro', 'Puebla', 'Puebla', 'Puebla', [
    'Calle de los Talaveros',
    'Avenida de los Camotes',
    'Callejón de los Sapitos',
  ]),
  placesIn('76000', 'Centro', 'Querétaro', 'Santiago de Querétaro', 'Querétaro', [
    'Calle de los Arcos',
    'Andador de la Cantera',
    'Calle Acueducto Viejo',
  ]),
  placesIn('97100', 'Itzimná', 'Mérida', 'Mérida', 'Yucatán', [
    'Calle del Henequén',
    'Avenida de los Cenotes',
    'Calle Flamboyanes',
  ]),
  placesIn('68050', 'Reforma', 'Oaxaca de Juárez', 'Oaxaca de Juárez', 'Oaxaca', [
    'Calle Alebrijes',
    'Privada del Mezcal',
    'Calle Barro Negro',
  ]),
  placesIn('22010', 'Zona Urbana Río Tijuana', 'Tijuana', 'Tijuana', 'Baja California', [
    'Paseo de las Gaviotas',
    'Avenida Mar de Cortés',
    'Calle Faro Viejo',
  ]),
  placesIn('37160', 'Jardines del Moral', 'León', 'León', 'Guanajuato', [
    'Calle Zapateros',
    'Bulevar de las Moras',
    'Calle Girasoles',
  ]),
];

/** All places by id. */
const places = new Map(neighbourhoods.flat().map((place, index) => [`place-${index}`, place]));

const streetPlaces = [...places.values()].filter(({street}) => street);

/** Suggests places for a search text, such as "jacarandas 245, roma". */
export function suggestPlaces(input: string): AddressSuggestion[] {
  const words = foldAccents(input)
    .split(/[\s,.#]+/)
    .filter(Boolean);
  const houseNumber = words.find(word => HOUSE_NUMBER.test(word))?.toUpperCase();
  const names = words.filter(word => !HOUSE_NUMBER.test(word));
  if (names.length === 0) {
    return [];
  }
  return [...places]
    .filter(([, place]) => {
      const text = foldAccents(Object.values(place).join(' '));
      return (place.street || !houseNumber) && names.every(name => text.includes(name));
    })
    .slice(0, MAX_SUGGESTIONS)
    .map(([id, {street, colony, postalCode, city, state}]) => ({
      placeId: [id, houseNumber].filter(Boolean).join(':'),
      mainText: [street ?? colony, houseNumber].filter(Boolean).join(' '),
      secondaryText: [street && colony, `${postalCode} ${city}`, state !== city && state]
        .filter(Boolean)
        .join(', '),
    }));
}

export function findPlace(placeId: string): AddressMX | undefined {
  const [id = '', buildingNumber] = placeId.split(':');
  const place = places.get(id);
  return place && {...place, buildingNumber, placeId};
}

/** The municipality that a postal code belongs to. */
export const delegationOf = (postalCode: string) =>
  streetPlaces.find(place => place.postalCode === postalCode)?.delegation;

/** A made-up address, which is always the same for the same phone number. */
export function makeUpAddress(number: number): AddressMX {
  return {...streetPlaces[number % streetPlaces.length], buildingNumber: String(100 + number)};
}
