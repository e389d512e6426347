/*
 * Removes the built-in objects of Node.js that are missing in Hermes, the JavaScript engine of phones. If the
 * app uses one of them, a test fails, before the app crashes on phones. WebAssembly stays, because the
 * sandbox draws its pictures with it.
 */

const iteratorPrototype = Object.getPrototypeOf(Object.getPrototypeOf([].values()));

const missingMembers: [object, string[]][] = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toReversed', 'toSorted', 'toSpliced']],
  [Intl.DateTimeFormat.prototype, ['formatRange', 'formatRangeToParts']],
  [Intl.NumberFormat.prototype, ['formatRange', 'formatRangeToParts']],
  [
    Intl,
    [
      'DisplayNames',
      'DurationFormat',
      'ListFormat',
      'Locale',
      'PluralRules',
      'RelativeTimeFormat',
      'Segmenter',
      'supportedValuesOf',
    ],
  ],
  [JSON, ['isRawJSON', 'rawJSON']],
  [Map, ['groupBy']],
  [Map.prototype, ['getOrInsert', 'getOrInsertComputed']],
  [Math, ['f16round', 'sumPrecise']],
  [Object, ['groupBy']],
  [Promise, ['try', 'withResolvers']],
  [RegExp, ['escape']],
  [
    iteratorPrototype,
    [
      'drop',
      'every',
      'filter',
      'find',
      'flatMap',
      'forEach',
      'map',
      'reduce',
      'some',
      'take',
      'toArray',
    ],
  ],
  [
    globalThis,
    [
      'AsyncDisposableStack',
      'Atomics',
      'BroadcastChannel',
      'CompressionStream',
      'Crypto',
      'CryptoKey',
      'DecompressionStream',
      'DisposableStack',
      'Float16Array',
      'Iterator',
      'MessageChannel',
      'MessageEvent',
      'MessagePort',
      'SharedArrayBuffer',
      'SubtleCrypto',
      'SuppressedError',
      'Temporal',
      'crypto',
    ],
  ],
];

for (const [owner, names] of missingMembers) {
  for (const name of names) {
    Reflect.deleteProperty(owner, name);
  }
}
