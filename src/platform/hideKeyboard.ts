/** A browser's keyboard hides no answer, and who has to correct a text would have to find its field again. */
export const hideKeyboard = () => {};
