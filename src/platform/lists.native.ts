// On a phone, lists don't wait for an idle moment.
export {};
