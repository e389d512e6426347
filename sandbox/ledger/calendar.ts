// All days are days in Mexico City, wherever the sandbox runs.
process.env.TZ = 'America/Mexico_City';

/** "15 de enero" */
export const formatDate = (date: Date): string =>
  date.toLocaleDateString('es-MX', {day: 'numeric', month: 'long'});

/** Midnight at the start of the day that is this many days later, or earlier. */
export const dayAfter = (date: Date, days: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const today = (): Date => dayAfter(new Date(), 0);

/** "Vence el", "15 de enero". On the day itself "Vence", "hoy". */
export function formatDueDate(date: Date): [string, string] {
  if (Number(date) === Number(today())) {
    return ['Vence', 'hoy'];
  }
  return [date < today() ? 'Venció el' : 'Vence el', formatDate(date)];
}

/** Payments are due when wages are paid: on the 15th and on the last day of each month. */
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
