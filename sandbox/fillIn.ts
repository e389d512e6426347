/** A page with the values in the places of their names: "{{name}}". */
export const fillIn = (page: string, values: Record<string, string>): string =>
  page.replace(/\{\{(\w+)\}\}/g, (_, name) => values[name] ?? '');
