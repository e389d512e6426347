/**
 * The route parameters that may be sent to analytics. All others are left out, because they may contain
 * personal or payment data.
 */
const LOGGABLE_NAMES = new Set([
  'addressAction',
  'addressType',
  'amount',
  'amountE5',
  'cardType',
  'category',
  'firstDueDate',
  'inStore',
  'installments',
  'isFromDeeplink',
  'isInCheckout',
  'isLoanRejected',
  'isUpcomingPayments',
  'isVirtualCard',
  'listId',
  'listName',
  'listSource',
  'merchantName',
  'orderDisplayId',
  'permission',
  'screen',
  'sectionNumber',
  'sectionType',
  'signingIn',
  'source',
  'title',
]);

export function loggableParams(params: object): object {
  return Object.fromEntries(
    Object.entries(params).flatMap(([name, value]): [string, unknown][] => {
      if (name === 'params' && typeof value === 'object' && value !== null) {
        return [[name, loggableParams(value)]];
      }
      return LOGGABLE_NAMES.has(name) && typeof value !== 'object' ? [[name, value]] : [];
    }),
  );
}
