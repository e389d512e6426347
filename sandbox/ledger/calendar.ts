// The sandbox always uses the time zone of Mexico City.
process.env.TZ = 'America/Mexico_City';

/** Formats a date, such as "15 de enero". */
export const formatDate = (date: Date): string =>
  date.toLocaleDateString('es-MX', {day: 'numeric', month: 'long'});

/** Returns the start of the day that is this many days after `date`, or before it if `days` is negative. */
export const dayAfter = (date: Date, days: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const today = (): Date => dayAfter(new Date(), 0);

/** Returns a label and a date, such as "Vence el" and "15 de enero", or "Vence" and "hoy" on the due date. */
export function formatDueDate(date: Date): [string, string] {
  if (Number(date) === Number(today())) {
    return ['Vence', 'hoy'];
  }
  return [date < today() ? 'Venció el' : 'Vence el', formatDate(date)];
}

/** Returns the first payday after a date. Paydays are the 15th and the last day of each month. */
function paydayAfter(date: Date): Date {
  const year = date.getFullYear();
  const month = date.getMonth();
  const fifteenth = new Date(year, month, 15);
  const last = new Date(year, month + 1, 0);
  if (date < fifteenth) {
    return fifteenth;
  }
  return date < last ? last : new Date(year, month + 1, 15);
}

export function paydaysAfter(date: Date, count: number): Date[] {
  const paydays: Date[] = [];
  for (let day = date; paydays.length < count; ) {
    day = paydayAfter(day);
    paydays.push(day);
  }
  return paydays;
}
