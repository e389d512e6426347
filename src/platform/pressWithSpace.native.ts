// Phones press it by themselves.
export {};
