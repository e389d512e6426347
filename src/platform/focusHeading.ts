import type {Text} from 'react-native';

/** Whether nothing has the focus except another heading or an element of a covered screen. */
const isFocusFree = () =>
  document.activeElement === document.body ||
  !!document.activeElement?.closest('h1, h2, [aria-hidden=true]');

/**
 * Moves the focus to a heading, so that a screen reader reads it. If a field or button of the screen has
 * the focus, that keeps it. The text of `name` becomes the title of the browser's page.
 */
export function focusHeading(text: Text, name?: Text) {
  if (name) {
    // In a wide window, the app is in a frame of our own page.
    const page = window.frameElement?.ownerDocument ?? document;
    page.title = (name as unknown as HTMLElement).textContent;
  }
  if (isFocusFree()) {
    const heading = text as unknown as HTMLElement;
    heading.tabIndex = -1;
    heading.focus({preventScroll: true});
  }
}
