import {type Language, language} from '#/platform/language';

/** With the region: English dates and Mexican ones differ by it. */
const locales: Record<Language, string> = {es: 'es-MX', en: 'en-US'};
const LOCALE = locales[language];

export type DateValue = string | number | Date;

/** A date without a time, as "2026-12-24" or "24/12/2026", is that day wherever the device is. */
export function readDate(date: DateValue): Date {
  const text = String(date).replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1');
  const [, year, month, day] = text.match(/^(\d{4})-(\d\d)-(\d\d)$/) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(date);
}

/** A moment, as "2026-12-24T23:30:00Z", is told by the day in Mexico, like all that is owed and paid. */
const getTimeZone = (date: DateValue) =>
  /\dT\d/.test(String(date)) ? 'America/Mexico_City' : undefined;

/** "24 dic 2026" or, if long, "24 de diciembre de 2026". An empty text for an invalid date. */
export function dateFormatter(date: DateValue, month: 'short' | 'long' = 'short'): string {
  const read = readDate(date);
  return Number.isNaN(read.getTime())
    ? ''
    : read.toLocaleDateString(LOCALE, {
        year: 'numeric',
        month,
        day: 'numeric',
        timeZone: getTimeZone(date),
      });
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** Keeps the time of day in Mexico, because there is no daylight saving time there. */
export const addDays = (date: Date, days: number): Date => new Date(date.getTime() + days * DAY_MS);

/** Returns the date in Mexico at this moment, wherever the device is. */
export const formatDay = (moment: Date): string => dateFormatter(moment.toISOString());

/** Today in Mexico, where it decides what is due and what is late. */
export const formatToday = (): string => formatDay(new Date());
