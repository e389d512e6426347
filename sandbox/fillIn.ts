/** Replaces "{{name}}" in a page with the value of that name. */
export const fillIn = (page: string, values: Record<string, string>): string =>
  page.replace(/\{\{(\w+)\}\}/g, (_, name) => values[name] ?? '');
