import type {User} from '../users';

interface BookEntry {
  givenName: string;
  middleName: string;
  familyName: string;
  emailAddresses: {email: string; label: string}[];
  phoneNumbers: {number: string; label: string}[];
}

const GIVEN_NAMES = [
  ...['Alejandra', 'Bruno', 'Carla', 'Daniel', 'Elisa', 'Fernando', 'Gabriela', 'Héctor', 'Inés'],
  ...['Joaquín', 'Karla', 'Leonardo', 'Mariana', 'Nicolás', 'Olivia', 'Pablo', 'Regina', 'Samuel'],
  ...['Tania', 'Ulises', 'Vanessa', 'Ximena', 'Yahir', 'Zoé', 'Ángel'],
];
const FAMILY_NAMES = [
  ...['Aguilar', 'Bautista', 'Cervantes', 'Domínguez', 'Escobedo', 'Fuentes', 'Gallardo', 'Huerta'],
  ...['Ibarra', 'Juárez', 'Lozano', 'Montes', 'Nájera', 'Olvera', 'Paredes', 'Quiroz', 'Rosales'],
  ...['Salgado', 'Tovar', 'Uribe', 'Valdivia', 'Zamora', 'Ñáñez'],
];

const CONTACTS_OF_MOST_USERS = 24;
const CONTACTS_OF_LARGE_BOOK = 5000;
const phone = (number: string, label = '') => ({number, label});

function makeUpFriend(_: unknown, index: number): BookEntry {
  const givenName = GIVEN_NAMES[index % GIVEN_NAMES.length] ?? '';
  const familyName =
    FAMILY_NAMES[(index * 7 + Math.floor(index / GIVEN_NAMES.length)) % FAMILY_NAMES.length] ?? '';
  const digits = String(20_000_000 + index * 1373);
  return {
    givenName,
    middleName: '',
    familyName,
    emailAddresses: [],
    phoneNumbers: [phone(`55 ${digits.slice(0, 4)} ${digits.slice(4)}`)],
  };
}

/** Unusual entries: a friend with two numbers, a friend who is listed twice, and a number without a name. */
const oddEntries: BookEntry[] = [
  {
    givenName: 'Mamá',
    middleName: '',
    familyName: '',
    emailAddresses: [{email: 'mama@correo.example', label: 'casa'}],
    phoneNumbers: [phone('+52 33 1111 2222'), phone('33 3333 4444', 'casa')],
  },
  {
    givenName: 'Mamá casa',
    middleName: '',
    familyName: '',
    emailAddresses: [],
    phoneNumbers: [phone('(33) 3333-4444', 'casa')],
  },
  {
    givenName: '',
    middleName: '',
    familyName: '',
    emailAddresses: [],
    phoneNumbers: [phone('81 5555 6666', 'trabajo')],
  },
];

export const addressBookOf = ({firstPhone}: User): BookEntry[] => [
  ...oddEntries,
  ...Array.from(
    {length: firstPhone.endsWith('13') ? CONTACTS_OF_LARGE_BOOK : CONTACTS_OF_MOST_USERS},
    makeUpFriend,
  ),
];
