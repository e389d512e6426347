import type {CurpDetails} from '../src/api/types/signup';

type Names = Pick<CurpDetails, 'name' | 'paternalLastName' | 'maternalLastName'>;

/** The states by their code. If a code has several names, the first one is that in the register. */
const STATES: [code: string, name: string][] = [
  ['AS', 'Aguascalientes'],
  ['BC', 'Baja California'],
  ['BS', 'Baja California Sur'],
  ['CC', 'Campeche'],
  ['CL', 'Coahuila de Zaragoza'],
  ['CM', 'Colima'],
  ['CS', 'Chiapas'],
  ['CH', 'Chihuahua'],
  ['DF', 'Ciudad de México'],
  ['DF', 'Distrito Federal'],
  ['DG', 'Durango'],
  ['GT', 'Guanajuato'],
  ['GR', 'Guerrero'],
  ['HG', 'Hidalgo'],
  ['JC', 'Jalisco'],
  ['MC', 'Estado de México'],
  ['MN', 'Michoacán de Ocampo'],
  ['MS', 'Morelos'],
  ['NT', 'Nayarit'],
  ['NL', 'Nuevo León'],
  ['OC', 'Oaxaca'],
  ['PL', 'Puebla'],
  ['QT', 'Querétaro'],
  ['QR', 'Quintana Roo'],
  ['SP', 'San Luis Potosí'],
  ['SL', 'Sinaloa'],
  ['SR', 'Sonora'],
  ['TC', 'Tabasco'],
  ['TS', 'Tamaulipas'],
  ['TL', 'Tlaxcala'],
  ['VZ', 'Veracruz de Ignacio de la Llave'],
  ['YN', 'Yucatán'],
  ['ZS', 'Zacatecas'],
  ['NE', 'Nacido en el extranjero'],
];
const BORN_ABROAD = 'NE';

const SEXES: [code: string, gender: CurpDetails['gender'], name: string][] = [
  ['H', 'M', 'Hombre'],
  ['M', 'F', 'Mujer'],
  ['X', 'X', 'No binario'],
];

/** Words that the CURP ignores in a compound name. */
const PARTICLES = /^(DA|DAS|DE|DEL|DER|DI|DIE|DD|EL|LA|LOS|LAS|LE|LES|MAC|MC|VAN|VON|Y)$/;

/** Common given names. The CURP uses the second given name instead, if there is one. */
const COMMON_NAMES = /^(MARIA|MA|M|JOSE|J)$/;

/** First four letters that make a rude word. Their second letter becomes an X. */
const RUDE_WORDS = new Set(
  `BACA BAKA BUEI BUEY CACA CACO CAGA CAGO CAKA CAKO COGE COGI COJA COJE COJI COJO COLA CULO FALO
  FETO GETA GUEI GUEY JETA JOTO KACA KACO KAGA KAGO KAKA KAKO KOGE KOGI KOJA KOJE KOJI KOJO KOLA
  KULO LILO LOCA LOCO LOKA LOKO MAME MAMO MEAR MEAS MEON MIAR MION MOCO MOKO MULA MULO NACA NACO
  PEDA PEDO PENE PIPI PITO POPO PUTA PUTO QULO RATA ROBA ROBE ROBO RUIN SENO TETA VACA VAGA VAGO
  VAKA VUEI VUEY WUEI WUEY`.split(/\s+/),
);

const FORM = /^([A-Z]{4})(\d\d)(\d\d)(\d\d)([HMX])([A-Z]{2})([B-DF-HJ-NP-TV-Z]{3})([\dA-Z])(\d)$/;

/** Upper case without accents. An Ñ and anything that isn't a letter become an X. */
const toLetters = (text: string): string =>
  text
    .normalize('NFC')
    .toUpperCase()
    .replaceAll('Ñ', 'X')
    .normalize('NFD')
    .replace(/\p{Diacritic}|\./gu, '')
    .replace(/[^A-Z\s]/g, 'X');

/** The word of a name that the CURP uses, or X if there is none. */
function mainWordOf(name = '', skipped = /^$/): string {
  const words = toLetters(name).split(/\s+/).filter(Boolean);
  const main = words.filter(word => !PARTICLES.test(word));
  const uncommon = main.filter((word, index) => index > 0 || !skipped.test(word));
  return uncommon[0] ?? main[0] ?? words[0] ?? 'X';
}

const firstInside = (word: string, wanted: RegExp): string =>
  word.slice(1).match(wanted)?.[0] ?? 'X';

/** The letters derived from the names: the first four, and three consonants near the end. */
function lettersOf({name, paternalLastName, maternalLastName}: Names) {
  const paternal = mainWordOf(paternalLastName);
  const maternal = mainWordOf(maternalLastName);
  const given = mainWordOf(name, COMMON_NAMES);
  const start = [paternal[0], firstInside(paternal, /[AEIOU]/), maternal[0], given[0]].join('');
  return {
    start: RUDE_WORDS.has(start) ? `${start[0]}X${start.slice(2)}` : start,
    consonants: [paternal, maternal, given].map(word => firstInside(word, /[^AEIOU]/)).join(''),
  };
}

/** The last digit, which detects typing errors. */
function checkDigitOf(first17: string): number {
  const sum = [...first17].reduce(
    (total, sign, index) =>
      total + '0123456789ABCDEFGHIJKLMNÑOPQRSTUVWXYZ'.indexOf(sign) * (18 - index),
    0,
  );
  return (10 - (sum % 10)) % 10;
}

/** Undefined for a day that doesn't exist or is in the future. */
function pastDate(year: number, month: number, day: number): Date | undefined {
  const date = new Date(year, month - 1, day);
  const isReal =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return isReal && date < new Date() ? date : undefined;
}

const twoDigits = (number: number): string => String(number % 100).padStart(2, '0');

/** The CURP of the first person registered with these details. Undefined if they are invalid. */
export function makeCurp(details: CurpDetails): string | undefined {
  const {yearOfBirth: year = 0, monthOfBirth: month = 0, dayOfBirth: day = 0} = details;
  const state = STATES.find(([, name]) => name === details.stateOfBirth);
  const sex = SEXES.find(([, gender]) => gender === details.gender);
  if (!state || !sex || !pastDate(year, month, day)) {
    return undefined;
  }
  const {start, consonants} = lettersOf(details);
  const date = [year, month, day].map(twoDigits).join('');
  const first17 = `${start}${date}${sex[0]}${state[0]}${consonants}${year < 2000 ? '0' : 'A'}`;
  return first17 + checkDigitOf(first17);
}

/** The details in a CURP. Undefined if it is invalid. */
export function readCurp(curp: string) {
  const [, , year, month, day, sexCode, stateCode, , homonym = ''] = curp.match(FORM) ?? [];
  // The 17th character is a letter for people born since 2000, and a digit for all others.
  const century = /\d/.test(homonym) ? 1900 : 2000;
  const bornOn = pastDate(century + Number(year), Number(month), Number(day));
  const state = STATES.find(([code]) => code === stateCode);
  const sex = SEXES.find(([code]) => code === sexCode);
  if (!bornOn || !state || !sex || checkDigitOf(curp.slice(0, 17)) !== Number(curp[17])) {
    return undefined;
  }
  return {
    bornOn,
    birthEntity: state[1],
    isInternationalBirthEntity: stateCode === BORN_ABROAD,
    sex: sex[2],
  };
}

/** Whether the letters of a CURP match these names. */
export function fitsNames(curp: string, names: Names): boolean {
  const {start, consonants} = lettersOf(names);
  return curp.startsWith(start) && curp.slice(13, 16) === consonants;
}
