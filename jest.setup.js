// Browser APIs that the test environment lacks.
global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
global.matchMedia ??= () => ({matches: false, addEventListener() {}});
global.AbortSignal.timeout ??= delayMs => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), delayMs);
  return controller.signal;
};
global.crypto.randomUUID ??= require('node:crypto').randomUUID;
if (global.Range) {
  global.Range.prototype.getBoundingClientRect ??= () => ({width: 0, height: 0});
}
global.TextEncoder ??= require('node:util').TextEncoder;
Object.defineProperty(global.crypto, 'subtle', {value: require('node:crypto').webcrypto.subtle});

// Only browsers load this file, so tests only need its path.
jest.mock('zxing-wasm/reader/zxing_reader.wasm', () => 'zxing_reader.wasm');

// Silences react-native-web's warnings about deprecated properties, which the navigator's header passes.
jest.mock('react-native-web/dist/modules/warnOnce', () => ({warnOnce() {}}));

require('@testing-library/dom').configure({asyncUtilTimeout: 10_000});
