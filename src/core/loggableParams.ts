/**
 * The route parameters that analytics may see. Card records, account numbers, payment references,
 * addresses of documents, names, phones and e-mail addresses are not among them, and a parameter
 * that is not listed stays out whole.
 */
const LOGGABLE = new Set([
  'addressType',
  'category',
  'isFromDeeplink',
  'permission',
  'screen',
  'sectionNumber',
  'sectionType',
  'title',
]);

export function loggableParams(params: object): object {
  return Object.fromEntries(
    Object.entries(params).flatMap(([name, value]): [string, unknown][] => {
      if (name === 'params' && typeof value === 'object' && value !== null) {
        return [[name, loggableParams(value)]];
      }
      return LOGGABLE.has(name) && typeof value !== 'object' ? [[name, value]] : [];
    }),
  );
}
