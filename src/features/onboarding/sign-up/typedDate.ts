import {parseDate} from '#/localisation/dateFormatter';

/** Formats a date as "24/12/1990". */
export const formatTypedDate = (date: Date): string =>
  [date.getDate(), date.getMonth() + 1, date.getFullYear()]
    .map(part => String(part).padStart(2, '0'))
    .join('/');

/** Returns the typed date, or undefined if it doesn't exist, as with "31/02/1990". */
export function readTypedDate(text: string): Date | undefined {
  const date = parseDate(text);
  return formatTypedDate(date) === text ? date : undefined;
}
