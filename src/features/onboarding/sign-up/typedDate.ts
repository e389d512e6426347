import {readDate} from '#/localisation/dateFormatter';

/** "24/12/1990". */
export const writeDate = (date: Date): string =>
  [date.getDate(), date.getMonth() + 1, date.getFullYear()]
    .map(part => String(part).padStart(2, '0'))
    .join('/');

/** Puts the slashes in, which a phone's keyboard for digits doesn't have: "2412" becomes "24/12". */
export const addSlashes = (typed: string): string =>
  typed
    .replace(/\b\d(?=\D)/g, '0$&')
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d\d)(\d)/, '$1/$2')
    .replace(/(\/\d\d)(\d)/, '$1/$2');

/** Nothing as long as the text is no date, such as "31/02/1990". */
export function readTypedDate(text: string): Date | undefined {
  const date = readDate(text);
  return writeDate(date) === text ? date : undefined;
}
