// Browsers need no package for gestures.
export {};
