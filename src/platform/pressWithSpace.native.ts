// On phones, the Space key presses checkboxes and tabs without extra code.
export {};
