/*
 * Node.js has more built-in objects than Hermes, the JavaScript engine of phones. The app runs without
 * them here too, so that a use of one fails a test instead of crashing every phone. WebAssembly stays,
 * because the sandbox draws its pictures with it.
 */

const iteratorPrototype = Object.getPrototypeOf(Object.getPrototypeOf([].values()));

const missing: [object, string[]][] = [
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

for (const [owner, names] of missing) {
  for (const name of names) {
    Reflect.deleteProperty(owner, name);
  }
}
