/** Returns the text of the open alert, or an empty text if there is none. */
export const readAlert = () => document.querySelector('dialog')?.textContent ?? '';

export const pressInAlert = (name: string) =>
  [...document.querySelectorAll<HTMLElement>('dialog button')]
    .find(({textContent}) => textContent === name)
    ?.click();
