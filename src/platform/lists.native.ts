// Phones need no deadline, because lists don't wait there until the app is idle.
export {};
