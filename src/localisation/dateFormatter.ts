import {deviceInformation} from '#/platform/deviceInformation';

export type DateValue = string | number | Date;

/** A date without a time is that day, wherever the device is. */
export function readDate(date: DateValue): Date {
  const [, year, month, day] = String(date).match(/^(\d{4})-(\d\d)-(\d\d)$/) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(date);
}

/** "24 dic 2026", or an empty text for an invalid date. */
export function dateFormatter(date: DateValue, locale = 'es-MX'): string {
  const read = readDate(date);
  return Number.isNaN(read.getTime())
    ? ''
    : read.toLocaleDateString(locale, {year: 'numeric', month: 'short', day: 'numeric'});
}

export const getDeviceLanguage = (): string =>
  deviceInformation.getLocales()[0]?.languageCode ?? 'es';
