// On phones, the Space key presses these elements by itself.
export {};
