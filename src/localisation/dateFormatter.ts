import {type Language, language} from '#/platform/language';

/** The region determines the order of day, month and year. */
const locales: Record<Language, string> = {es: 'es-MX', en: 'en-US'};
const LOCALE = locales[language];

export type DateValue = string | number | Date;

/**
 * Parses a date. A text without a time, such as "2026-12-24" or "24/12/2026", becomes that day in the phone's
 * time zone.
 */
export function parseDate(date: DateValue): Date {
  const text = String(date).replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1');
  const [, year, month, day] = text.match(/^(\d{4})-(\d\d)-(\d\d)$/) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(date);
}

const HOUR_MS = 60 * 60 * 1000;
const DAY_MS = 24 * HOUR_MS;
/** How far Mexico City is behind UTC. */
const MEXICO_OFFSET_MS = 6 * HOUR_MS;

/**
 * The end of the last summer time in Mexico City. Since then, the city has been at UTC−6 all year, but phones
 * with older time-zone data still expect a summer time.
 */
const LAST_CLOCK_CHANGE = Date.UTC(2022, 9, 30, 7);

/** Matches a date with a time and an offset, such as "2026-12-24T23:30:00Z". */
const TIME_WITH_OFFSET = /\dT\d.*(Z|[+-]\d\d:?\d\d)$/;

/** Whether the month's name is short or long. With `dayOfMonth`, the name is short, and the year is left out. */
type DateStyle = 'short' | 'long' | 'dayOfMonth';

const formatters = new Map<string, Intl.DateTimeFormat>();

/** Reuses the formatters, because creating one takes longer than formatting many dates. */
function getFormatter(style: DateStyle, timeZone: string): Intl.DateTimeFormat {
  const key = `${style} ${timeZone}`;
  const formatter =
    formatters.get(key) ??
    new Intl.DateTimeFormat(LOCALE, {
      year: style === 'dayOfMonth' ? undefined : 'numeric',
      month: style === 'long' ? 'long' : 'short',
      day: 'numeric',
      timeZone,
    });
  formatters.set(key, formatter);
  return formatter;
}

/**
 * Formats a date as "24 dic 2026" or "24 de diciembre de 2026". Returns an empty text for an invalid date.
 * Converts a time with an offset to the day in Mexico City, because that decides when a payment is due.
 */
export function dateFormatter(date: DateValue, style: DateStyle = 'short'): string {
  const parsed = parseDate(date);
  const time = parsed.getTime();
  if (Number.isNaN(time)) {
    return '';
  }
  if (!TIME_WITH_OFFSET.test(String(date))) {
    const day = Date.UTC(parsed.getFullYear(), parsed.getMonth(), parsed.getDate());
    return getFormatter(style, 'UTC').format(day);
  }
  return time < LAST_CLOCK_CHANGE
    ? getFormatter(style, 'America/Mexico_City').format(time)
    : getFormatter(style, 'UTC').format(time - MEXICO_OFFSET_MS);
}

/** Adds multiples of 24 hours. This keeps the time of day in Mexico, which has no summer time. */
export const addDays = (date: Date, days: number): Date => new Date(date.getTime() + days * DAY_MS);

/** Formats a time as the day in Mexico City, such as "24 dic 2026". */
export const formatDay = (moment: Date, style?: DateStyle): string =>
  dateFormatter(moment.toISOString(), style);

/**
 * Returns today's date in Mexico City, such as "2026-12-24". That day decides whether a payment is due or
 * late.
 */
export const getToday = (): string =>
  new Date(Date.now() - MEXICO_OFFSET_MS).toISOString().slice(0, 10);
