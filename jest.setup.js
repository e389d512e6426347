// What browsers have and the test environment lacks.
global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
global.crypto.randomUUID ??= require('node:crypto').randomUUID;
