// Browsers handle gestures on their own.
export {};
