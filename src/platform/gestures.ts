// A browser takes the gestures of a screen by itself.
export {};
