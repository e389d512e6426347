// Does nothing, because browsers need no package for gestures.
export {};
