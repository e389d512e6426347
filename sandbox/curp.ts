import type {CurpDetails} from '../src/api/types/signup';

type Names = Pick<CurpDetails, 'name' | 'paternalLastName' | 'maternalLastName'>;

/**
 * The states by their code in a CURP. If a state has several names, the population register uses the first.
 */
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

/** Small words in a name, such as "de la", that a CURP ignores. */
const PARTICLES = /^(DA|DAS|DE|DEL|DER|DI|DIE|DD|EL|LA|LOS|LAS|LE|LES|MAC|MC|VAN|VON|Y)$/;

/** Given names so common that a CURP uses the second given name instead, if there is one. */
const COMMON_NAMES = /^(MARIA|MA|M|JOSE|J)$/;

/** Rude words. If a CURP would start with one, its second letter becomes an X. */
const RUDE_WORDS = new Set(
  `BACA BAKA BUEI BUEY CACA CACO CAGA CAGO CAKA CAKO COGE COGI COJA COJE COJI COJO COLA CULO FALO
  FETO GETA GUEI GUEY JETA JOTO KACA KACO KAGA KAGO KAKA KAKO KOGE KOGI KOJA KOJE KOJI KOJO KOLA
  KULO LILO LOCA LOCO LOKA LOKO MAME MAMO MEAR MEAS MEON MIAR MION MOCO MOKO MULA MULO NACA NACO
  PEDA PEDO PENE PIPI PITO POPO PUTA PUTO QULO RATA ROBA ROBE ROBO RUIN SENO TETA VACA VAGA VAGO
  VAKA VUEI VUEY WUEI WUEY`.split(/\s+/),
);

const CURP_PATTERN =
  /^([A-Z]{4})(\d\d)(\d\d)(\d\d)([HMX])([A-Z]{2})([B-DF-HJ-NP-TV-Z]{3})([\dA-Z])(\d)$/;

/** Converts a name to upper case without accents. An Ñ and signs that aren't letters become an X. */
const toLetters = (text: string): string =>
  text
    .normalize('NFC')
    .toUpperCase()
    .replaceAll('Ñ', 'X')
    .normalize('NFD')
    .replace(/\p{Diacritic}|\./gu, '')
    .replace(/[^A-Z\s]/g, 'X');

/** Returns the word of a name that the CURP is based on, or "X" if the name is empty. */
function mainWordOf(name = '', skipped = /^$/): string {
  const words = toLetters(name).split(/\s+/).filter(Boolean);
  const main = words.filter(word => !PARTICLES.test(word));
  const uncommon = main.filter((word, index) => index > 0 || !skipped.test(word));
  return uncommon[0] ?? main[0] ?? words[0] ?? 'X';
}

const findLetterInside = (word: string, wanted: RegExp): string =>
  word.slice(1).match(wanted)?.[0] ?? 'X';

/**
 * Returns the letters that a CURP takes from the names: its first four, and three consonants near its end.
 */
function lettersOf({name, paternalLastName, maternalLastName}: Names) {
  const paternal = mainWordOf(paternalLastName);
  const maternal = mainWordOf(maternalLastName);
  const given = mainWordOf(name, COMMON_NAMES);
  const start = [paternal[0], findLetterInside(paternal, /[AEIOU]/), maternal[0], given[0]].join(
    '',
  );
  return {
    start: RUDE_WORDS.has(start) ? `${start[0]}X${start.slice(2)}` : start,
    consonants: [paternal, maternal, given]
      .map(word => findLetterInside(word, /[^AEIOU]/))
      .join(''),
  };
}

/** Calculates the last digit of a CURP, which reveals typing errors. */
function checkDigitOf(first17: string): number {
  const sum = [...first17].reduce(
    (total, sign, index) =>
      total + '0123456789ABCDEFGHIJKLMNÑOPQRSTUVWXYZ'.indexOf(sign) * (18 - index),
    0,
  );
  return (10 - (sum % 10)) % 10;
}

/** Returns the date, or undefined if that day doesn't exist or is in the future. */
function pastDate(year: number, month: number, day: number): Date | undefined {
  const date = new Date(year, month - 1, day);
  const isReal =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return isReal && date < new Date() ? date : undefined;
}

const twoDigits = (number: number): string => String(number % 100).padStart(2, '0');

/** Returns the CURP for someone's personal data, or undefined if the data is invalid. */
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

/** Returns the personal data in a CURP, or undefined if the CURP is invalid. */
export function readCurp(curp: string) {
  const [, , year, month, day, sexCode, stateCode, , homonym = ''] = curp.match(CURP_PATTERN) ?? [];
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
